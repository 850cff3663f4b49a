const bands = [
  { from: 0, to: 45, color: '#FB5711', text: 'High Risk' },
  { from: 46, to: 75, color: '#FFCF39', text: 'Risk' },
  { from: 76, to: 90, color: '#0EB26E', text: 'Low Risk' },
  { from: 91, to: 100, color: '#0EB26E', text: 'No Risk' },
];

/** The colour and the name of a percentage of cover. Both are empty for a value between two bands. */
export function getRiskValues(percent: number | null | undefined) {
  const band = bands.find(({ from, to }) => percent != null && percent >= from && percent <= to);
  return { color: band?.color ?? '', text: band?.text ?? '' };
}

/** A percentage of cover. Until it is worked out, the server leaves it out or sends null or an empty text. */
export const knownPercent = (percent: number | string | null | undefined) =>
  percent == null || percent === '' ? undefined : Number(percent);
