/*
 * Gathers the sample pages of the shared components under their titles and hands them to
 * GalleryPages.
 */
import { Cards } from './Cards';
import { Covers } from './Covers';
import { FetchedPolicies } from './FetchedPolicies';
import { GalleryPages } from './GalleryPages';
import { Icons } from './Icons';
import { Moving } from './Moving';
import { OtherButtons } from './OtherButtons';
import { Payments } from './Payments';
import { Pictures } from './Pictures';
import { Policies } from './Policies';
import { Sheets } from './Sheets';
import { Texts } from './Texts';
import { ThemeButtonOptions, ThemeButtons } from './ThemeButtons';

/**
 * The keys are the titles on the tabs, and their order is the order of the tabs. Variants stands
 * first and so is the page that opens.
 */
const pages = {
  Variants: ThemeButtons,
  Options: ThemeButtonOptions,
  Buttons: OtherButtons,
  Cards,
  Pictures,
  Icons,
  Sheets,
  Payments,
  Covers,
  Policies,
  'Fetched policies': FetchedPolicies,
  Moving,
  Texts,
};

/** For developers: every shared component in every variant and state. */
export const Gallery = () => <GalleryPages pages={pages} />;
