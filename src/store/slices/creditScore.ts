import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface CreditUser {
  pan?: string;
  mobileNumber?: string;
  /** The user's consent to fetch the credit report. */
  consentCreditReportFetch?: boolean;
}

export interface CreditReport {
  creditScore?: string | number;
  creditScoreComment?: string;
  generationDate?: string;
  creditReportLink?: string;
  activeAccounts?: Record<string, unknown>[] | null;
  inActiveAccounts?: Record<string, unknown>[] | null;
  [field: string]: unknown;
}

export interface CreditScoreState {
  userData?: CreditUser | null;
  creditData?: CreditReport | null;
  enableRefreshButton?: boolean;
}

const initialState: CreditScoreState = {
  userData: { pan: '', mobileNumber: '', consentCreditReportFetch: false },
  creditData: null,
};

export const creditScoreSlice = createSlice({
  name: 'creditScore',
  initialState,
  reducers: {
    userDataChangeAction: (state, { payload }: PayloadAction<CreditUser>) => {
      state.userData = { ...state.userData, ...payload };
    },
    saveTriggerOTPResponse: (state, { payload }: PayloadAction<{ mobileNumber?: string } | null | undefined>) => {
      state.userData = { ...state.userData, mobileNumber: payload?.mobileNumber };
    },
    saveCreditReportData: (_, { payload }: PayloadAction<CreditScoreState | null | undefined>) => ({
      userData: payload?.userData,
      creditData: payload?.creditData,
      enableRefreshButton: payload?.enableRefreshButton,
    }),
    reset: () => initialState,
  },
});
export const creditScoreAction = creditScoreSlice.actions;
