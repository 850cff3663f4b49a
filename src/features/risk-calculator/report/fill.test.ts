import { fillOf } from './fill';

test.each([
  [{ existingCoverage: 10, recommendedCoverage: 30 }, 33],
  [{ existingCoverage: 0, recommendedCoverage: 40 }, 0],
  [{ existingCoverage: 50, recommendedCoverage: 40 }, 100],
  [{ existingCoverage: 0, recommendedCoverage: 0 }, 100],
  [{ recommendedCoverage: 40 }, 0],
  [{}, 0],
])('%j fills the ring to %d %%', (cover, fill) => expect(fillOf(cover)).toBe(fill));
