/** The tip box of the coach-mark guide. */
export const TIP = { width: 250, height: 160, cardHeight: 148 };

const MARGIN = 16;
/** The arrow's left edge stays this far inside the box. */
const ARROW = { min: 24, max: 226 };

const within = (value: number, { min, max }: { min: number; max: number }) => Math.min(Math.max(value, min), max);

type Frame = { x?: number; y?: number; width?: number; height?: number };

/** The place of the tip box beside the marked element, and the place of its arrow, which points at the element. */
export function couchPlacement(
  { x = 0, y = 0, width = 0, height = 0 }: Frame,
  window: { width: number; height: number },
) {
  const bottom = y + height;
  const right = x + width;
  const centre = (x + right) / 2;
  const isBelow = window.height - bottom >= TIP.height;
  const top = isBelow ? bottom : y - TIP.height;
  const farRight = window.width - TIP.width - MARGIN;

  if (window.width - right <= 20 && x <= 20) {
    return { isBelow, top, left: (window.width - TIP.width) / 2, arrow: TIP.width / 2 };
  }
  if (window.width - right <= TIP.width / 3) {
    return { isBelow, top, left: farRight, arrow: within(centre - farRight, ARROW) };
  }
  if (x <= TIP.width / 3) {
    return { isBelow, top, left: MARGIN, arrow: within(centre - 12, ARROW) };
  }
  const left = x >= TIP.width / 2 ? Math.min(farRight, centre - 125) : Math.max(MARGIN, centre - 125);
  return { isBelow, top, left, arrow: Math.min(x - left + 24, centre - 24) };
}
