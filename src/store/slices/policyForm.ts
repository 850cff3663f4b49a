import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import type { VehicleRecord } from '@/api/types/motorClub';
import type { CatalogCategory, Insurer, PolicyForm, PolicyPerson } from '@/api/types/policies';
import { sameId } from '@/common/ids';
import type { MemberId } from '@/common/members';
import { merge } from '../fetchSlice';

/** The answers of a policy form. */
export interface PolicyDraft extends PolicyForm {
  category?: string;
  subCategory?: string;
  /** The sub-category at the start of the form. The choice of a plan may change `subCategory`. */
  originalSubCategory?: string;
  originalSubcategoryId?: number;
  familyMemberId?: MemberId;
}

export interface PolicyChange {
  data: Record<string, unknown>;
  /** A nested record of the form. */
  block?: string;
  /** A list of the form, with the row to change. */
  arrayBlock?: string;
  arrayItemIndex?: number;
}

interface FormState {
  policyDetails: PolicyDraft;
  /** The stored policy as the form took it over, and each later state of the form whose save has got no answer. */
  seen: PolicyDraft[];
}

const emptyForm: PolicyDraft = { nomineeDetails: [], insuredDetails: [] };
const blankRow = () => ({ name: '', dob: '', relationWithProposer: '' });

const startForm = (details: PolicyDraft): PolicyDraft => ({
  ...emptyForm,
  ...details,
  originalSubCategory: details.subCategory,
  originalSubcategoryId: details.subCategoryId,
  insuredDetails: [],
  nomineeDetails: [blankRow()],
});

const lists = { ADD_NOMINEE_MEMBER: 'nomineeDetails', ADD_INSURED_MEMBER: 'insuredDetails' } as const;
const newRows = {
  nomineeDetails: () => ({ ...blankRow(), age: '' }),
  insuredDetails: blankRow,
};

/** The operations that both forms share, for adding and for editing a policy. */
const formOperations = {
  savePolicyDetailsChange: (
    { policyDetails }: Draft<FormState>,
    { payload: { data, block, arrayBlock, arrayItemIndex } }: PayloadAction<PolicyChange>,
  ) => {
    if (block) policyDetails[block] = { ...(policyDetails[block] as object | undefined), ...data };
    if (!arrayBlock || arrayItemIndex === undefined || arrayItemIndex === null) {
      // The data of a block is stored here too, because the questions read it at either place.
      Object.assign(policyDetails, data);
      return;
    }
    const rows = (policyDetails[arrayBlock] ?? []) as Record<string, unknown>[];
    rows[arrayItemIndex] = { ...rows[arrayItemIndex], ...data };
    policyDetails[arrayBlock] = rows;
  },

  /** Removes the row at an index of 1 or more, or appends a blank row. */
  addRemovePressAction: (
    { policyDetails }: Draft<FormState>,
    { payload: { type, index } }: PayloadAction<{ type: string; index?: number }>,
  ) => {
    const list = lists[type as keyof typeof lists];
    if (!list) return;
    const rows = policyDetails[list] ?? [];
    if (index) rows.splice(index, 1);
    else rows.push(newRows[list]());
    policyDetails[list] = rows;
  },
};

/** The person whose policy is filed after its payment. */
export interface PolicyOwner {
  name?: string;
  dob?: string;
  gender?: string;
  relationWithProposer: 'SELF';
  familyMemberId?: MemberId;
}

export interface SentPolicy extends Pick<PolicyDraft, 'policyNumber' | 'insurerId' | 'policyId'> {
  familyMemberId?: MemberId;
  /** The form was emptied since. From then on, it is the same policy only with the same number. */
  isOver?: boolean;
}

export interface AddPolicyState extends FormState {
  /** The number of the form. Each new form gets the next one. */
  draft: number;
  step: number;
  categoryResponseList: CatalogCategory[];
  insurerResponseList: Insurer[];
  policyNumberDrawerVisible: boolean;
  insuredMemberDrawerVisible: boolean;
  policyHolderDrawerVisible: boolean;
  insuredMemberDetailsList: PolicyPerson[];
  familyMemberId?: MemberId;
  policyOwner?: PolicyOwner;
  /** The vehicle of a motor policy, and the cover type that the policy moves to. */
  vehicleDetails?: VehicleRecord | null;
  movePolicyType?: string | null;
  /** The last policy whose save got no answer. The server may have stored it all the same. */
  sent?: SentPolicy;
}

const noPolicy: AddPolicyState = {
  draft: 0,
  step: 0,
  categoryResponseList: [],
  insurerResponseList: [],
  policyDetails: emptyForm,
  seen: [emptyForm],
  policyNumberDrawerVisible: false,
  insuredMemberDrawerVisible: false,
  policyHolderDrawerVisible: false,
  insuredMemberDetailsList: [],
};

export const addPolicySlice = createSlice({
  name: 'addPolicy',
  initialState: noPolicy,
  reducers: {
    ...formOperations,
    stateChange: merge<AddPolicyState>,

    initiatePolicyDetail: (state, { payload }: PayloadAction<PolicyDraft>) => {
      state.draft += 1;
      state.policyDetails = startForm(payload);
      state.insurerResponseList = [];
      state.policyNumberDrawerVisible = !!payload.insurerId;
      if (state.sent) state.sent.isOver = true;
    },

    initiateMotorPolicyDetail: (
      state,
      {
        payload: { policyDetail, vehicalDetails, movePolicyType },
      }: PayloadAction<{
        policyDetail: PolicyDraft;
        vehicalDetails?: VehicleRecord | null;
        movePolicyType?: string | null;
      }>,
    ) => {
      state.draft += 1;
      const form = startForm(policyDetail);
      state.policyDetails = {
        ...form,
        insuredDetails: policyDetail.insuredDetails ?? form.insuredDetails,
        nomineeDetails: policyDetail.nomineeDetails ?? form.nomineeDetails,
      };
      state.seen = [{ ...state.policyDetails }];
      // The new type of cover is a change already.
      if (movePolicyType) state.policyDetails.coverType = movePolicyType;
      state.insurerResponseList = [];
      state.vehicleDetails = vehicalDetails;
      if (state.sent) state.sent.isOver = true;
      state.movePolicyType = movePolicyType;
    },

    /** The answers begin anew, unless it is the same insurer. */
    changeInsurerDetail: (state, { payload }: PayloadAction<PolicyDraft>) => {
      const { category, categoryId, subCategory, subCategoryId, insurerId } = state.policyDetails;
      state.policyNumberDrawerVisible = !!payload.insurerId;
      if (sameId(payload.insurerId, insurerId)) return;
      state.policyDetails = startForm({ ...payload, category, categoryId, subCategory, subCategoryId });
      if (state.sent) state.sent.isOver = true;
    },

    saveCategories: (state, { payload }: PayloadAction<CatalogCategory[]>) => {
      state.categoryResponseList = payload;
    },

    saveInsurers: (state, { payload }: PayloadAction<Insurer[]>) => {
      state.insurerResponseList = payload;
    },

    reset: () => noPolicy,
  },
});
export const addPolicyAction = addPolicySlice.actions;

/** Why a policy or a summary was opened. */
export type LandingType = 'normal' | 'confirm' | 'verify' | 'needsReview';

export interface EditPolicyState extends FormState {
  landingType: LandingType;
  displayType: 'view' | 'edit';
  categoryName?: string;
  subCategoryName?: string;
  insuredMemberDetailsList: PolicyPerson[];
  familyMemberId?: MemberId;
}

const noEditedPolicy: EditPolicyState = {
  landingType: 'normal',
  displayType: 'view',
  policyDetails: emptyForm,
  seen: [emptyForm],
  insuredMemberDetailsList: [],
};

export const editCumViewPolicySlice = createSlice({
  name: 'editCumViewPolicySlice',
  initialState: noEditedPolicy,
  reducers: {
    ...formOperations,
    stateChange: merge<EditPolicyState>,
    reset: () => noEditedPolicy,
  },
});
export const editCumViewPolicyAction = editCumViewPolicySlice.actions;
