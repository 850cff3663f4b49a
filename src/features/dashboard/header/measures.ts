import { platformName } from '@/platform/platformName';

export interface Look {
  isEmpty: boolean;
  hasBills: boolean;
}

/**
 * While the page scrolls, the header shrinks to `slim` (reached at `slimAt`), and the space above the cards to nothing
 * (at `paddingEnd`).
 */
export function measuresOf({ isEmpty, hasBills }: Look) {
  if (platformName() === 'ios') {
    return isEmpty
      ? { header: hasBills ? 506 : 490, slim: 135, slimAt: 135, padding: 310, paddingEnd: 200 }
      : { header: hasBills ? 390 : 280, slim: 135, slimAt: 100, padding: hasBills ? 225 : 105, paddingEnd: 200 };
  }
  return isEmpty
    ? { header: hasBills ? 451 : 435, slim: 85, slimAt: 140, padding: 256, paddingEnd: 190 }
    : { header: hasBills ? 345 : 230, slim: 85, slimAt: 110, padding: hasBills ? 170 : 60, paddingEnd: 190 };
}

export type Measures = ReturnType<typeof measuresOf>;

/**
 * How far to scroll to bring an element from `y` of the window to `target`. The space above the cards shrinks on the
 * way, which moves them too.
 */
export function offsetFor(y: number, target: number, offset: number, { padding, paddingEnd }: Measures) {
  const spaceAt = (scrolled: number) => padding * (1 - Math.min(scrolled, paddingEnd) / paddingEnd);
  const way = y + offset - spaceAt(offset) - target;
  return Math.max(0, way >= paddingEnd ? way : (way + padding) / (1 + padding / paddingEnd));
}
