/** The space between two sections. */
export const GAP = 24;

/** Where each section ends on the page, of which the first one begins at `start`. */
export function sectionEnds(start: number, heights: number[]) {
  let end = start;
  return heights.map((height) => {
    end += height + GAP;
    return end;
  });
}

interface Place {
  /** How far the page is scrolled, and by how much it has just moved. */
  y: number;
  moved: number;
  ends: number[];
  /** The heights of the visible part and of the whole page. */
  height: number;
  contentHeight: number;
}

/**
 * The section that is being read. Downwards the next one counts when most of a section is over, upwards the one before
 * only when it nearly begins.
 */
export function sectionAt({ y, moved, ends, height, contentHeight }: Place) {
  const last = ends.length - 1;
  if (Math.ceil(height + y) >= contentHeight - 20) return last;
  const share = moved >= 0 ? 0.7 : 0.2;
  let bound = 0;
  for (const [index, end] of ends.entries()) {
    bound = (ends[index - 1] ?? 0) + (end - bound) * share;
    if (y < bound) return index;
  }
  return last;
}
