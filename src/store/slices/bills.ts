import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Outcome } from '@/api';
import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { PaymentStatusRecord, PolicyJourneyDetails, UpcomingPayments } from '@/api/types/payments';
import type { MemberId } from '@/common/members';
import { billName, billsIn } from '@/common/rules/bills';
import type { BillPaymentsRoutes } from '@/navigation/params/bill-payments';
import { body, bodyData, fetcher, messageOf, type Thunk, whole } from '../fetcher';
import {
  type BodyOf,
  type DataOf,
  type Failure,
  fetchSlice,
  loader,
  memberOperations,
  merge,
  setterOf,
  triple,
} from '../fetchSlice';
import { isMade, showRefusal } from '../notices';
import { staticDataActions } from './staticData';

export const bbpsCategorySlice = fetchSlice<BodyOf<typeof api.getBbspsCategory>>()(
  'getBbspsCategory',
  triple('fetchBbspsCategory'),
);
export const getBbspsCategoryActions = bbpsCategorySlice.actions;
export const fetchBbspsCategory = fetcher(bbpsCategorySlice, api.getBbspsCategory, body);

export const getStateSlice = fetchSlice<BodyOf<typeof api.getState>>()('GetState', triple('fetchState'));
export const getStateActions = getStateSlice.actions;
export const fetchState = fetcher(getStateSlice, api.getState, body);

/** The billers of one category. Billers without a name are left out. */
export const billersInputSlice = fetchSlice<DataOf<typeof api.getBillersInputData>>()(
  'BillersInput',
  triple('fetchBillersInputData'),
  { owned: true },
);
export const billersInputActions = billersInputSlice.actions;
export const fetchBillersInputData = fetcher(
  billersInputSlice,
  api.getBillersInputData,
  (reply) => bodyData(reply)?.filter(({ name }) => name) ?? null,
);

/** The last bill that a biller's form has fetched. The data belongs to that biller. */
export const fetchBillsDataSlice = fetchSlice<DataOf<typeof api.fetchBillInput>, Failure>()(
  'FetchBillInput',
  triple('fetchBillInput'),
  { owned: true },
);
export const fetchBillInputActions = fetchBillsDataSlice.actions;
export const fetchBillInputData = fetcher(fetchBillsDataSlice, api.fetchBillInput, bodyData, {
  refusal: whole,
  owner: ([{ billerId }]) => [billerId],
});

export const upcomingPaymentsSlice = fetchSlice<BodyOf<typeof api.getUpcomingPayments>>()(
  'getUpcomingPayments',
  triple('fetchUpcomingPayments'),
);
export const getUpcomingPaymentsActions = upcomingPaymentsSlice.actions;
export const fetchUpcomingPayments = fetcher(upcomingPaymentsSlice, api.getUpcomingPayments, body, {
  done: (dispatch, reply) => dispatch(paymentHandlerAction.noteListed(bodyData(reply)?.payments)),
});

type DuePremiums = BodyOf<typeof api.upcomingInsurancePaymentFamily>;

/** One member's due premiums. Read its data with `dataFor`. */
export const familyInsurancePaymentSlice = fetchSlice<DuePremiums>()(
  'getUpcomingInsurancePaymentsFamily',
  triple('fetchUpcomingInsurancePaymentsFamily'),
  { owned: true },
  {
    fields: { familyMemberId: null as MemberId },
    operations: {
      fetchUpcomingInsurancePaymentsFamilySuccess: memberOperations.success<DuePremiums>,
      fetchUpcomingInsurancePaymentsFamilyFailure: memberOperations.failure,
    },
  },
);
export const getUpcomingInsurancePaymentsFamilyActions = familyInsurancePaymentSlice.actions;
export const fetchUpcomingInsurancePaymentsFamily = fetcher(
  familyInsurancePaymentSlice,
  (familyMemberId: MemberId = null) => api.upcomingInsurancePaymentFamily(familyMemberId),
  (reply, [familyMemberId = null]) => ({ data: body(reply), familyMemberId }),
  {
    refusal: (reply, [familyMemberId = null]) => ({ data: messageOf(reply), familyMemberId }),
    thrown: (failure, [familyMemberId = null]) => ({ data: failure, familyMemberId }),
  },
);

export const policyRenewalStatusSlice = fetchSlice<BodyOf<typeof api.getRenewStatus>>()(
  'policyRenewStatus',
  loader('policyRenewStatusDetails'),
  { keepError: true, dropData: true, owned: true },
);
export const policyRenewStatusActions = policyRenewalStatusSlice.actions;
export const policyRenewStatusApi = fetcher(policyRenewalStatusSlice, api.getRenewStatus, body, {
  owner: ([policyId, familyMemberId]) => [policyId, familyMemberId],
});

export const paymentHistorySlice = fetchSlice<DataOf<typeof api.paymentHistoryCalling>>()(
  'PaymentHistory',
  triple('paymentHistory'),
  { dropData: true, owned: true },
);
export const paymentHistoryActions = paymentHistorySlice.actions;
export const paymentHistoryApi = fetcher(paymentHistorySlice, api.paymentHistoryCalling, bodyData, {
  done: (dispatch) => {
    dispatch(staticDataActions.saveImageAvatar(null));
    dispatch(staticDataActions.proceedSuccess(false));
  },
});

type Given<Call extends (given: never) => unknown> = Parameters<Call>[0];

/** Renames an account at a biller, and shows the result. The caller loads the accounts again. */
export const editAccountUserApi =
  (account: Given<typeof api.editAccountUseCalling>): Thunk<Outcome<unknown>> =>
  async () => {
    const reply = await api.editAccountUseCalling(account);
    if (reply.status === 200) appNotification('success', 'Success', 'Saved Successfully');
    else showRefusal(reply);
    return reply;
  };

/** Deletes an account at a biller and shows the result. Gives true if the account is gone. `look` is that of `isMade`. */
export const deleteAccountUserApi =
  (account: Given<typeof api.deleteAccountUseCalling>, look: () => Promise<unknown>): Thunk<boolean> =>
  async () => {
    const isGone = await isMade(await api.deleteAccountUseCalling(account), look, showRefusal);
    if (isGone) appNotification('success', 'Success', 'Deleted Successfully');
    return isGone;
  };

export const paymentAndTransSlice = fetchSlice<DataOf<typeof api.paymentAndTransCalling>, Failure>()(
  'paymentAndTrans',
  triple('paymentAndTrans'),
  { dropData: true },
);
export const paymentAndTransActions = paymentAndTransSlice.actions;
export const paymentAndTransApi = fetcher(paymentAndTransSlice, api.paymentAndTransCalling, bodyData, {
  refusal: whole,
});

export const filterPaymentSlice = fetchSlice<DataOf<typeof api.getPaymentFilters>, Failure>()(
  'paymentFilters',
  triple('paymentFilters'),
  { dropData: true },
);
export const paymentFiltersActions = filterPaymentSlice.actions;
export const paymentFiltersApi = fetcher(filterPaymentSlice, api.getPaymentFilters, bodyData, {
  refusal: whole,
});

/** Describes the device in a payment request. The pay button replaces the whole record. */
export interface PaymentDevice {
  init_channel?: string;
  ip?: string;
  mac?: string;
  imei?: string;
  user_agent?: string;
  accept_header?: string;
  fingerprintid?: string;
  userAgent?: string;
  os?: string;
}

interface OpenedCheckout {
  openedAt: number;
  /** Its bill stood in the list of due ones. If it stands there no more, it was paid. */
  isListed?: boolean;
  /**
   * The user has cancelled it or wants another one beside it, or a newer order took its place. It needs no more words,
   * unless it was paid all the same.
   */
  isGivenUp?: boolean;
  /** A short message has said that it was paid, which the user may have missed. */
  isTold?: boolean;
  checkout: BillPaymentsRoutes['PaymentHandlerScreen'];
}

/** The opened checkouts whose result the user may not know, by the order's id. */
export type Checkouts = Record<string, OpenedCheckout>;

interface PaymentHandlerState {
  deviceInfo: PaymentDevice;
  checkouts: Checkouts;
}

const unknownDevice: PaymentHandlerState = {
  deviceInfo: {
    init_channel: 'internet',
    ip: '',
    mac: '',
    imei: '',
    user_agent: '',
    accept_header: 'text/html',
    fingerprintid: '',
  },
  checkouts: {},
};

export const paymentHandlerSlice = createSlice({
  name: 'paymentHandler',
  initialState: unknownDevice,
  reducers: {
    stateChange: merge<PaymentHandlerState>,
    /** Removes a checkout whose result the user knows. */
    forgetCheckout: ({ checkouts }, { payload: id }: PayloadAction<Id>) => {
      delete checkouts[id];
    },
    noteCheckout: (
      { checkouts },
      { payload: { id, ...facts } }: PayloadAction<{ id: Id } & Partial<OpenedCheckout>>,
    ) => {
      if (checkouts[id]) Object.assign(checkouts[id], facts);
    },
    /** Takes the due bills. That of a new biller is listed only after its order. */
    noteListed: ({ checkouts }, { payload }: PayloadAction<UpcomingPayments['payments']>) => {
      const listed = billsIn(payload).map(billName);
      for (const order of Object.values(checkouts)) order.isListed ||= listed.includes(order.checkout.pays);
    },
    reset: () => unknownDevice,
  },
});
export const paymentHandlerAction = paymentHandlerSlice.actions;

export const policyJourneySlice = createSlice({
  name: 'policyJourney',
  initialState: {
    /** The whole payment status. */
    fullData: null as PaymentStatusRecord | null,
    data: null as PolicyJourneyDetails | null,
    isLoading: false,
    error: null as unknown,
  },
  reducers: {
    policyJourneyDetails: (state, { payload }: PayloadAction<PolicyJourneyDetails | null | undefined>) => {
      state.data = payload ?? null;
      state.isLoading = false;
    },
    completePolicyJourney: (state, { payload }: PayloadAction<PaymentStatusRecord | null>) => {
      state.fullData = payload;
      state.isLoading = false;
    },
    loader: (state) => {
      state.isLoading = true;
    },
    error: (state, { payload }: PayloadAction<unknown>) => {
      state.isLoading = false;
      state.data = null;
      state.error = payload;
    },
  },
});
export const policyJourneyActions = policyJourneySlice.actions;

export interface PolicyHolder {
  familyMemberId?: MemberId;
  name?: string;
  photoLink?: string | null;
  [field: string]: unknown;
}

/** The answers of the wizard that files a paid policy. */
export interface PaidPolicyInfo {
  catId?: number | string;
  catName?: string;
  sum?: number | string;
  premium?: number | string;
  policyTerm?: number | string;
  vehicleNum?: string;
  mainCat?: string;
}

interface PostPaymentState {
  selectedMember: PolicyHolder;
  catInfo: PaidPolicyInfo;
}

const nothingFiled: PostPaymentState = {
  selectedMember: {},
  catInfo: { catId: '', catName: '', sum: '', premium: '', policyTerm: '', vehicleNum: '', mainCat: '' },
};

const set = setterOf<PostPaymentState>();

export const postPaymentInsSlice = createSlice({
  name: 'postPaymentIns',
  initialState: nothingFiled,
  reducers: {
    setSelectedMember: set('selectedMember'),
    setCatInfo: set('catInfo'),
    reset: () => nothingFiled,
  },
});
export const postPaymentInsAction = postPaymentInsSlice.actions;
