import dayjs from 'dayjs';
import type { SyncOngoing } from '@/api/types/home';

export type SyncStage = Pick<SyncOngoing, 'minProgress' | 'maxProgress' | 'lastStageUpdatedAt'>;

const POINT = 15_000;

/** How far an import will have come, in per cent: one point for each 15 seconds in its stage. */
export function progressAt({ minProgress, maxProgress, lastStageUpdatedAt }: SyncStage, time: number) {
  const start = minProgress ?? 0;
  const points = lastStageUpdatedAt ? Math.round((time - dayjs(lastStageUpdatedAt).valueOf()) / POINT) : 0;
  return points > 0 ? Math.min(start + points, maxProgress ?? 100) : start;
}
