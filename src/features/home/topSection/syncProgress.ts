import dayjs from 'dayjs';
import type { SyncOngoing } from '@/api/types/home';

export type SyncStage = Pick<SyncOngoing, 'minProgress' | 'maxProgress' | 'lastStageUpdatedAt'>;

const POINT = 15_000;

/** How far an import will have come, in per cent: one point for each 15 seconds in its stage. */
export function progressAt({ minProgress = 0, maxProgress = 100, lastStageUpdatedAt }: SyncStage, time: number) {
  const points = Math.round((time - dayjs(lastStageUpdatedAt).valueOf()) / POINT);
  return lastStageUpdatedAt && points > 0 ? Math.min(minProgress + points, maxProgress) : minProgress;
}
