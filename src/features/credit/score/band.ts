import { CREDIT_SCORE_COLOR_MAPPINGS } from '@/common/constants';

/** The label decides, never the number beside it. */
export const bandColor = (label: string) =>
  (Object.hasOwn(CREDIT_SCORE_COLOR_MAPPINGS, label) && CREDIT_SCORE_COLOR_MAPPINGS[label]) || '#CF0707';
