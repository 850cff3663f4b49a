import { progressAt, type SyncStage } from './syncProgress';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const time = Date.parse('2026-12-22T12:00:00Z');
const since = (elapsed: number, rest: SyncStage = { minProgress: 20, maxProgress: 80 }): SyncStage => ({
  lastStageUpdatedAt: new Date(time - elapsed).toISOString(),
  ...rest,
});

test.each<[string, SyncStage, number]>([
  ['just under half a step', since(7499), 20],
  ['half a step', since(7500), 21],
  ['ten minutes', since(10 * MINUTE), 60],
  ['an hour', since(60 * MINUTE), 80],
  ['an hour, without a limit', since(60 * MINUTE, { minProgress: 20 }), 100],
  ['no time, from nothing', since(0, {}), 0],
  ['a time to come', since(-5 * MINUTE), 20],
  ['no readable time', { minProgress: 20, lastStageUpdatedAt: 'soon' }, 20],
  ['no time at all', { minProgress: 20 }, 20],
])('an import after %s', (_, stage, expected) => {
  expect(progressAt(stage, time)).toBe(expected);
});
