import { createSlice } from '@reduxjs/toolkit';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { setterOf } from '../fetchSlice';

/** A person as the review and its list show them. */
export interface ReviewedMember extends FamilyReviewEntry {
  selected?: boolean;
  showMore?: boolean;
  skip?: boolean;
}

/** Loose values that screens pass to each other. Some are no longer read, but stay part of the saved state. */
export interface StaticData {
  /** The relation picked for the family member being added. */
  membeRelation: string | null;
  proceedTrue: boolean;
  profileModal: boolean;
  /** The photo or avatar chosen for that member. */
  ImageAvatar: string | null;
  familyModalstate: boolean;
  /** The members picked for confirmation, in order. */
  filteredPolicyData: ReviewedMember[] | null;
  staticfamilyReviewData: ReviewedMember[] | null;
  /** True once a photo has been uploaded for the member. */
  ImageUpload: boolean | null;
  /** The numbered label of the picked relation. */
  countRelationEvent: string | null;
  /** How many policies were just confirmed, and for whom. */
  policyCount_name: { insuranceCount: number; name: string } | null;
  swipeState: boolean;
}

const initialState: StaticData = {
  membeRelation: null,
  proceedTrue: false,
  profileModal: false,
  ImageAvatar: null,
  familyModalstate: false,
  filteredPolicyData: null,
  staticfamilyReviewData: null,
  ImageUpload: null,
  countRelationEvent: null,
  policyCount_name: null,
  swipeState: true,
};

const set = setterOf<StaticData>();

export const staticDataSlice = createSlice({
  name: 'StaticData',
  initialState,
  reducers: {
    supportSuccess: set('membeRelation'),
    proceedSuccess: set('proceedTrue'),
    toggleProfileModal: set('profileModal'),
    saveImageAvatar: set('ImageAvatar'),
    familyModal: set('familyModalstate'),
    filteredPolicy: set('filteredPolicyData'),
    staticfamilyReview: set('staticfamilyReviewData'),
    setImageUpload: set('ImageUpload'),
    relationCount: set('countRelationEvent'),
    policyCountStatus: set('policyCount_name'),
    toggleSwipe: set('swipeState'),
  },
});
export const staticDataActions = staticDataSlice.actions;
