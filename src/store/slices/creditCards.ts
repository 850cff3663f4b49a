import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { merge } from '../factories';

export interface CreditCard {
  cardId: number | string;
  [field: string]: unknown;
}

export interface CreditCardState {
  hasAddedCards: boolean;
  addedCards: CreditCard[];
  /** Picked while adding cards and not saved yet. */
  newAddedCards: CreditCard[];
}

const initialState: CreditCardState = { hasAddedCards: false, addedCards: [], newAddedCards: [] };

const without = (cards: CreditCard[], id: CreditCard['cardId']) =>
  cards.filter((card) => String(card.cardId) !== String(id));

export const creditCardSlice = createSlice({
  name: 'creditCards',
  initialState,
  reducers: {
    toggleAddCard: (state, { payload: { type, card } }: PayloadAction<{ type: string; card: CreditCard }>) => {
      if (type === 'add') state.newAddedCards.push(card);
      if (type === 'remove') state.newAddedCards = without(state.newAddedCards, card.cardId);
    },
    saveCreditCardStatus: (state, { payload }: PayloadAction<boolean | null | undefined>) => {
      if (!payload) return initialState;
      state.hasAddedCards = true;
    },
    afterSavingNewCards: (state, { payload }: PayloadAction<CreditCard[] | undefined>) => {
      state.addedCards.push(...(payload ?? state.newAddedCards));
      state.newAddedCards = [];
      state.hasAddedCards = true;
    },
    saveUserCards: (state, { payload }: PayloadAction<CreditCard[] | null | undefined>) => {
      state.addedCards = payload ?? [];
      state.hasAddedCards = state.addedCards.length > 0;
    },
    removeUsedCreditCard: (state, { payload }: PayloadAction<CreditCard['cardId']>) => {
      state.addedCards = without(state.addedCards, payload);
      state.hasAddedCards = state.addedCards.length > 0;
    },
    stateChange: merge<CreditCardState>,
    reset: () => initialState,
  },
});
export const creditCardAction = creditCardSlice.actions;
