import { coversOf, missingTile } from './covers';

test('the report shows its covers in its own order, and nothing for those that it lacks', () => {
  const report = {
    riskLevel: 'RISK',
    healthCoverResponse: {},
    homeCoverResponse: null,
    termCoverResponse: {},
    other: {},
  };
  expect(coversOf(report).map(({ kind }) => kind.type)).toEqual(['Health', 'Term']);
});

test.each([
  ['termCoverResponse', { coveragePercent: 150, extraCoverageRequired: 0 }, 'Additional coverage', '-'],
  [
    'termCoverResponse',
    { coveragePercent: 91, extraCoverageRequired: 1, extraCoverageRequiredString: '15 L' },
    'Coverage shortfall',
    ' ₹ 15 L',
  ],
  [
    'healthCoverResponse',
    { extraCoverageRequired: 0, extraCoverageRequiredString: '5 L' },
    'Coverage shortfall',
    ' ₹ 5 L',
  ],
  ['healthCoverResponse', {}, 'Coverage shortfall', '-'],
])('%s with %j: %s%s', (key, cover, title, value) => {
  const [shown] = coversOf({ [key]: cover });
  expect(missingTile(shown!)).toMatchObject({ title, value });
});
