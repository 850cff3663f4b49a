import { callTrackEvent } from './analytics';

export const tellVisit = (screen: string) => callTrackEvent('Screen_Visit', { Screen_Name: screen });

/** A tap on a button, with what was chosen before it. */
export const tellClick = (button: string, screen: string, selection = '') =>
  callTrackEvent('Button_Click', {
    Button_Name: button,
    Button_navigation: screen,
    Screen_Name: screen,
    Subselections: selection,
  });
