/** What the home hands to each of its sections. */
export type HomeSectionProps = {
  /** False holds the home still while the user drags something in the section, true lets it go. */
  toggleScroll: (isOn: boolean) => void;
  toggleDownTimeModal: () => void;
  /** The service that is out of order, and what is said about it. */
  setDowntimeTitle: (service: string) => void;
  setDowntimeContent: (content: string) => void;
  /** The section that a link has opened the home for: set for one drawing, then empty. */
  sectionForGoogleAuth: string;
};
