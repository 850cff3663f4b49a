/*
 * Exports the parts of the feature so that each is loaded by a dynamic `import` inside a function
 * given to a `late` helper. The props types go out through `export type`, which leaves nothing at
 * run time and so doesn't load their components. Sheets also pass a function that gets the way to
 * close them from their props.
 */
import { lateSection, lateSheet, lateTab } from '@/ui/lateParts';

export type { SlotBookCardHlProps } from './calls/SlotBookCardHl';
export type { LeadGenModalProps } from './LeadGenModal';
export type { NewErrorModalProps } from './NewErrorModal';
export type { TalkToUsModalProps } from './TalkToUsModal';

export const HotLeadsHome = lateTab(async () => (await import('./HotLeadsHome')).HotLeadsHome);

export const BuyInsHotLeads = lateSection(async () => (await import('./entry/BuyInsHotLeads')).BuyInsHotLeads);
export const SlotBookCardHl = lateSection(async () => (await import('./calls/SlotBookCardHl')).SlotBookCardHl);

/**
 * The second function gives a falsy value while the sheet is hidden. `setModalVisible` needs its
 * false, hence the wrapper.
 */
export const LeadGenModal = lateSheet(
  async () => (await import('./LeadGenModal')).LeadGenModal,
  ({ isModalVisible, setModalVisible }) => isModalVisible && (() => setModalVisible(false)),
);

export const NewErrorModal = lateSheet(
  async () => (await import('./NewErrorModal')).NewErrorModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);

/**
 * No prop for visibility is read here, so `onClose` is handed over as it is.
 */
export const HotLeadTalkToUsModal = lateSheet(
  async () => (await import('./HotLeadTalkToUsModal')).HotLeadTalkToUsModal,
  ({ onClose }) => onClose,
);

export const TalkToUsModal = lateSheet(
  async () => (await import('./TalkToUsModal')).TalkToUsModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);
