import { createSlice } from '@reduxjs/toolkit';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { setterOf } from '../factories';

/** Somebody who is to be added to the family. */
export interface ReviewedMember extends FamilyReviewEntry {
  /** Done with, whether added or not. */
  skip?: boolean;
}

/** Loose values that screens hand to one another. */
export interface StaticData {
  /** The members picked for confirmation, in order. */
  filteredPolicyData: ReviewedMember[] | null;
  /** How many policies were just confirmed, and for whom. */
  policyCount_name: { insuranceCount: number; name: string } | null;
  swipeState: boolean;
}

const initialState: StaticData = {
  filteredPolicyData: null,
  policyCount_name: null,
  swipeState: true,
};

const set = setterOf<StaticData>();

export const staticDataSlice = createSlice({
  name: 'StaticData',
  initialState,
  reducers: {
    filteredPolicy: set('filteredPolicyData'),
    policyCountStatus: set('policyCount_name'),
    toggleSwipe: set('swipeState'),
  },
});
export const staticDataActions = staticDataSlice.actions;
