import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as api from '@/api';
import type { Policy } from '@/api/types/policies';
import type {
  RsaMakeRecord,
  SosChatOption,
  SosChatScript,
  SosContact,
  SosFollowUpQuestion,
  SosHomeDetails,
} from '@/api/types/sos';
import { body, bodyData, fetcher, plainFailure, type Thunk } from '../fetcher';
import {
  type BodyOf,
  type DataOf,
  fetchSlice,
  loader,
  type Reason,
  setterOf,
  triple,
  type Wrapped,
} from '../fetchSlice';

/** A contact while the lists are being made; its mobile number identifies it. */
export interface ChosenContact extends SosContact {
  /** "Manual" for a contact that was typed in. */
  addedBy?: string;
  step?: number;
}

interface ContactState {
  /** The phone book, typed-in contacts first. */
  contactMembers: ChosenContact[];
  /** Emergency contacts, family doctor, insurance agent and mechanic. */
  selectedContactsStep1: ChosenContact[];
  selectedContactsStep2: ChosenContact[];
  selectedContactsStep3: ChosenContact[];
  selectedContactsStep4: ChosenContact[];
  selectedManualContacts: ChosenContact[];
  isContactPermission: boolean;
}

const noContacts: ContactState = {
  contactMembers: [],
  selectedContactsStep1: [],
  selectedContactsStep2: [],
  selectedContactsStep3: [],
  selectedContactsStep4: [],
  selectedManualContacts: [],
  isContactPermission: false,
};

const setContacts = setterOf<ContactState>();

export const contactSlice = createSlice({
  name: 'contactState',
  initialState: noContacts,
  reducers: {
    addContactData: setContacts('contactMembers'),
    selectedContactsStep1: setContacts('selectedContactsStep1'),
    selectedContactsStep2: setContacts('selectedContactsStep2'),
    selectedContactsStep3: setContacts('selectedContactsStep3'),
    selectedContactsStep4: setContacts('selectedContactsStep4'),
    manualSelectedContacts: setContacts('selectedManualContacts'),
    contactPermission: setContacts('isContactPermission'),
    reset: () => noContacts,
  },
});
export const contactAction = contactSlice.actions;

interface SosHomeState {
  sosHomePageDetails: SosHomeDetails;
  /** The screen to return to after a policy was added, or an empty text. */
  sosRedirection: string;
}

const noSosDetails: SosHomeState = { sosHomePageDetails: {}, sosRedirection: '' };
const setSos = setterOf<SosHomeState>();

export const sosHomeSlice = createSlice({
  name: 'sosHomePageState',
  initialState: noSosDetails,
  reducers: {
    sosHomePageData: setSos('sosHomePageDetails'),
    sosLandingRedirection: setSos('sosRedirection'),
    reset: () => noSosDetails,
  },
});
export const sosHomeAction = sosHomeSlice.actions;

interface SosVehicleState {
  sosVehicleRSAList: RsaMakeRecord[] | Record<string, never>;
  selectedVehiclePolicy: Partial<Policy>;
}

const noAssistance: SosVehicleState = { sosVehicleRSAList: {}, selectedVehiclePolicy: {} };
const setVehicle = setterOf<SosVehicleState>();

/** The kind of makers whose helplines belong to a vehicle. */
export const makersFor = ({ subCategoryName }: Partial<Policy>) => (subCategoryName === 'Bike' ? '2W' : '4W');

export const sosVehicleRSASlice = createSlice({
  name: 'sosVehicleRSAState',
  initialState: noAssistance,
  reducers: {
    sosVehicleRSA: setVehicle('sosVehicleRSAList'),
    setSelectedVehiclePolicy: (state, { payload }: PayloadAction<Partial<Policy>>) => {
      // The makers of motorbikes are no help beside a car.
      if (makersFor(payload) !== makersFor(state.selectedVehiclePolicy)) state.sosVehicleRSAList = {};
      state.selectedVehiclePolicy = payload;
    },
    reset: () => noAssistance,
  },
});
export const sosVehicleRSAAction = sosVehicleRSASlice.actions;

interface SosSupportState {
  /** The script of the support chat. */
  sosSupportData: SosChatScript;
  isLoading: boolean;
  error: Reason | null;
  /** The options that the chat offers now. */
  actionOptions: (SosChatOption | SosFollowUpQuestion)[];
  selectedOption: Partial<SosChatOption & SosFollowUpQuestion>;
}

const noChat: SosSupportState = {
  sosSupportData: {},
  isLoading: false,
  error: null,
  actionOptions: [],
  selectedOption: {},
};
const setSupport = setterOf<SosSupportState>();

export const sosSupportSlice = createSlice({
  name: 'sosSupportState',
  initialState: noChat,
  reducers: {
    fetchSosSupportLoading: (state) => {
      state.isLoading = true;
    },
    fetchSosSupport: (state, { payload }: PayloadAction<SosSupportState['sosSupportData']>) => {
      state.isLoading = false;
      state.sosSupportData = payload;
    },
    setActionOptions: setSupport('actionOptions'),
    setSelectedOptions: setSupport('selectedOption'),
    fetchSosSupportFailure: (state, { payload }: PayloadAction<SosSupportState['error']>) => {
      state.isLoading = false;
      state.error = payload;
    },
    reset: () => noChat,
  },
});
export const sosSupportAction = sosSupportSlice.actions;

/** The text of the alert, shown while it goes out. */
export const getSosMessageSlice = fetchSlice<
  DataOf<typeof api.getPushSOSMessageDetails>,
  Wrapped<string | undefined>
>()('getSosMessage', triple('getSosMessage'), { latest: true });
export const getSosMessageActions = getSosMessageSlice.actions;

type SosMessageReply = Awaited<ReturnType<typeof api.getPushSOSMessageDetails>>;

/**
 * Resolves with a refusal too, as the caller reads its reason, and rejects on an exception. The text of an earlier
 * alert is removed at once, because it may name another place.
 */
export const getSosMessageApi =
  (...position: Parameters<typeof api.getPushSOSMessageDetails>): Thunk<SosMessageReply> =>
  async (dispatch) => {
    const current = getSosMessageSlice.steps.begin();
    const { reset, getSosMessageLoading, getSosMessageSuccess, getSosMessageFailure } = getSosMessageActions;
    dispatch(reset());
    dispatch(getSosMessageLoading());
    try {
      const reply = await api.getPushSOSMessageDetails(...position);
      if (!current()) return reply;
      if (reply.status === 200) dispatch(getSosMessageSuccess(bodyData(reply)));
      else dispatch(getSosMessageFailure({ payload: undefined }));
      return reply;
    } catch (error) {
      if (current()) dispatch(getSosMessageFailure({ payload: plainFailure(error).message }));
      throw error;
    }
  };

export const sosPaymentReceiptSlice = fetchSlice<BodyOf<typeof api.getSosReceiptDetails>>()(
  'Get SOS Payment Receipt',
  loader('getSosPaymentReceipt'),
  { dropData: true },
);
export const getSosPaymentReceiptActions = sosPaymentReceiptSlice.actions;
export const getSosPaymentReceiptValue = fetcher(sosPaymentReceiptSlice, api.getSosReceiptDetails, body, {
  thrown: ({ message }) => message || 'An error occurred',
});
