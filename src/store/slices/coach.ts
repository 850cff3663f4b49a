import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { merge } from '../fetchSlice';

/** Where an element of the tour is, and what its tip says. */
export interface CouchStepData {
  x: number;
  y: number;
  relativeX?: number;
  relativeY?: number;
  width: number;
  height: number;
  /** A copy of the element, drawn above the mask. */
  topDesign?: unknown;
  title: string;
  content: string;
  hasNext?: boolean;
  hasBack?: boolean;
}

export interface CouchState {
  step: number;
  visible: boolean;
  elementId: string;
  /** By element id. */
  stepsData: Record<string, CouchStepData>;
  totalStep: number;
  stepElementArray: string[];
  /** The screen has to scroll the element into view first. */
  needScroll: boolean;
  needXScroll: boolean;
}

const initialState: CouchState = {
  step: 0,
  visible: false,
  elementId: '',
  stepsData: {},
  totalStep: 0,
  stepElementArray: [],
  needScroll: false,
  needXScroll: false,
};

type Steps = CouchState['stepsData'];

export const couchSlice = createSlice({
  name: 'couchState',
  initialState,
  reducers: {
    stateChange: merge<CouchState>,
    addStepData: (state, { payload }: PayloadAction<Steps | undefined>) => {
      Object.assign(state.stepsData, payload);
    },
    addStepAndScrollData: (
      state,
      { payload }: PayloadAction<{ stepsData?: Steps; needScroll?: boolean; needXScroll?: boolean }>,
    ) => {
      Object.assign(state.stepsData, payload.stepsData);
      state.needScroll = payload.needScroll ?? state.needScroll;
      state.needXScroll = payload.needXScroll ?? state.needXScroll;
    },
    reset: () => initialState,
  },
});
export const couchAction = couchSlice.actions;
