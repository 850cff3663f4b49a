import { callTrackEvent } from '@/platform/analytics';

/** A tap on a button of the banner. */
export const logBannerClick = (button: string, selection = 'NA') =>
  callTrackEvent('Button_Click', { Button_Name: button, Button_navigation: 'hp_hero', subselections: selection });
