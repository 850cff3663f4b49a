import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CreditOtpSent, CreditScoreReport, CreditUser } from '@/api/types/creditScore';

export interface CreditScoreState extends Partial<CreditScoreReport> {}

export const noUser: CreditUser = { pan: '', mobileNumber: '', consentCreditReportFetch: false };
const initialState: CreditScoreState = { userData: noUser, creditData: null };

export const creditScoreSlice = createSlice({
  name: 'creditScore',
  initialState,
  reducers: {
    userDataChangeAction: (state, { payload }: PayloadAction<Partial<CreditUser>>) => {
      state.userData = { ...noUser, ...state.userData, ...payload };
    },
    saveTriggerOTPResponse: (state, { payload }: PayloadAction<CreditOtpSent | null | undefined>) => {
      state.userData = { ...noUser, ...state.userData, mobileNumber: payload?.mobileNumber ?? '' };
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
