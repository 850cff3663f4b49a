/** Colours by what they are for. The brand's own colours on single screens stay as they are. */
export const ink = {
  /** Can be tapped, or is chosen. */
  brand: '#1E56FF',
  /** Titles and values. */
  text: '#070C1A',
  /** Labels beside a value; no text is lighter. */
  muted: '#4D5970',
  /** Around a card, between rows. */
  line: '#DDE0EE',
  /** The ground of a page, behind white cards. */
  surface: '#F4F8FF',
  /** Missing, wrong, or not to be undone. */
  danger: '#F15139',
  /** The same as a text, which is too pale to be read otherwise. */
  dangerText: '#C43219',
  /** Done or valid. */
  good: '#0EB26E',
  /** Texts and icons on blue, navy and pictures. */
  onDark: '#FFFFFF',
} as const;
