import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { now } from '@/common/clock';

export type PermissionType = 'notification' | 'location';

export interface PermissionState {
  /** After a refusal by the system, the app shows its own dialog, which leads to the settings. */
  hasLock: boolean;
  title: string;
  description: string;
  /** A request is waiting to be served. */
  permissionOptInTrigger: boolean;
  parmissionType: PermissionType;
  eventSource?: string;
  /** When a request of each type was last served. */
  lastTimeTriggered: Record<PermissionType, number>;
  /** The start of the current app open. Data that was loaded before it is loaded again. */
  appOpenTimeStamp: number;
  splashLottieHiddenTS: number;
  permissions: Partial<Record<PermissionType, boolean>>;
  /** Distinguishes one request from the next. The next change of `permissionUpdated` is the answer. */
  triggerTime: number;
  permissionUpdated: number;
}

const startedAt = now();

const initialState: PermissionState = {
  hasLock: false,
  title: '',
  description: '',
  permissionOptInTrigger: false,
  parmissionType: 'notification',
  lastTimeTriggered: { notification: 0, location: 0 },
  appOpenTimeStamp: startedAt,
  splashLottieHiddenTS: startedAt,
  permissions: {},
  triggerTime: 0,
  permissionUpdated: 0,
};

const defaults: Partial<Record<PermissionType, { lockInterval: number; title: string; description: string }>> = {
  notification: {
    lockInterval: 7 * 24 * 60 * 60 * 1000,
    title: 'Stay on top of your insurance game!',
    description:
      'Keep notifications on for personalized insights, renewals, and exclusive alerts tailored just for you. NO SPAM guaranteed',
  },
};

const VERIFY_PAUSE = 120_000;

export const permissionSlice = createSlice({
  name: 'permissionState',
  initialState,
  reducers: {
    stateChange: (state, { payload }: PayloadAction<Partial<PermissionState>>) => {
      const askedJustNow =
        payload.parmissionType === 'notification' &&
        payload.eventSource === 'policyVerify' &&
        state.eventSource === 'policyVerify' &&
        now() - state.lastTimeTriggered.notification <= VERIFY_PAUSE;
      return askedJustNow ? state : { ...state, ...payload, eventSource: payload.eventSource };
    },

    initiateTimeSensitivePermissionTrigger: (state, { payload: type }: PayloadAction<PermissionType>) => {
      const lastServed = state.lastTimeTriggered[type];
      if (lastServed > state.appOpenTimeStamp) return;
      const texts = defaults[type];
      state.permissionOptInTrigger = true;
      state.parmissionType = type;
      state.hasLock = !!texts && now() - lastServed > texts.lockInterval;
      if (texts) {
        state.title = texts.title;
        state.description = texts.description;
      }
    },

    stopTrigger: (state) => {
      state.lastTimeTriggered[state.parmissionType] = now();
      state.permissionOptInTrigger = false;
      if (!(state.appOpenTimeStamp > 0)) state.appOpenTimeStamp = now();
      if (!(state.splashLottieHiddenTS > 0)) state.splashLottieHiddenTS = now();
    },

    setPermissions: (state, { payload }: PayloadAction<PermissionState['permissions']>) => {
      state.permissions = { ...state.permissions, ...payload };
      state.permissionUpdated = now();
    },

    reset: () => initialState,
  },
});

export const permissionAction = permissionSlice.actions;
export const permissionReducer = permissionSlice.reducer;
