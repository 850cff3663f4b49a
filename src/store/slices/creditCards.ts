import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '@/api/types/common';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { sameId } from '@/common/ids';
import { merge } from '../fetchSlice';

export interface CreditCardState {
  hasAddedCards: boolean;
  addedCards: CreditCardRecord[];
  /** Picked while adding cards and not saved yet. */
  newAddedCards: CreditCardRecord[];
}

const initialState: CreditCardState = { hasAddedCards: false, addedCards: [], newAddedCards: [] };

const without = (cards: CreditCardRecord[], id: Id) => cards.filter((card) => !sameId(card.cardId, id));

export const creditCardSlice = createSlice({
  name: 'creditCards',
  initialState,
  reducers: {
    toggleAddCard: (state, { payload: { type, card } }: PayloadAction<{ type: string; card: CreditCardRecord }>) => {
      if (type === 'add') state.newAddedCards.push(card);
      if (type === 'remove') state.newAddedCards = without(state.newAddedCards, card.cardId);
    },
    saveCreditCardStatus: (state, { payload }: PayloadAction<boolean | null | undefined>) => {
      if (!payload) return initialState;
      state.hasAddedCards = true;
    },
    /** `payload` is what was sent. A card that was picked meanwhile stays picked. */
    afterSavingNewCards: (state, { payload }: PayloadAction<CreditCardRecord[] | undefined>) => {
      for (const card of payload ?? state.newAddedCards) {
        state.addedCards = [...without(state.addedCards, card.cardId), card];
        state.newAddedCards = without(state.newAddedCards, card.cardId);
      }
      state.hasAddedCards = true;
    },
    saveUserCards: (state, { payload }: PayloadAction<CreditCardRecord[] | null | undefined>) => {
      state.addedCards = payload ?? [];
      // Picked and sent before: the server has saved them, though its answer was lost.
      for (const { cardId } of state.addedCards) state.newAddedCards = without(state.newAddedCards, cardId);
      state.hasAddedCards = state.addedCards.length > 0;
    },
    removeUsedCreditCard: (state, { payload }: PayloadAction<Id>) => {
      state.addedCards = without(state.addedCards, payload);
      state.hasAddedCards = state.addedCards.length > 0;
    },
    stateChange: merge<CreditCardState>,
    reset: () => initialState,
  },
});
export const creditCardAction = creditCardSlice.actions;
