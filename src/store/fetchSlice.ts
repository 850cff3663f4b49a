import {
  type ActionCreatorWithoutPayload,
  type CaseReducer,
  createSlice,
  type Draft,
  type PayloadAction,
  type PayloadActionCreator,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { ApiEnvelope, ApiResponse, Outcome } from '@/api';
import { now } from '@/common/clock';
import type { MemberId } from '@/common/members';
import { latest } from '@/common/session';
import { type Marks, put } from './given';
import { ownerKey } from './owners';

/**
 * Most slices hold the reply of one call, and most thunks make that call and file its outcome. `fetchSlice` makes
 * such a slice, `fetcher` its thunk:
 *
 *   export const getAvatarSlice = fetchSlice<DataOf<typeof api.getAvatar>>()('GetAvatar', triple('getAvatar'));
 *   export const getAvatarApi = fetcher(getAvatarSlice, api.getAvatar, bodyData);
 */

type Call = (...args: never[]) => Promise<unknown>;

/** The data that a call is answered with. */
export type DataOf<C extends Call> =
  Extract<Awaited<ReturnType<C>>, { status: number }> extends ApiResponse<infer Data> ? Data : never;

/** The whole body around that data. */
export type BodyOf<C extends Call> = ApiEnvelope<DataOf<C>>;

/** Some slices keep their reply one level deeper, and their readers expect it there. */
export interface Wrapped<Data> {
  payload: Data;
}

/** What a failed call leaves in the store: its failure, or a reply whose status was not 200. */
export type Failure = Outcome<unknown>;

/** Why a call failed. By default this is the message. */
export type Reason = string | Failure | undefined;

export interface FetchState<Data, Why = Reason> {
  data: Data | null;
  isLoading: boolean;
  error: Why | null;
}

/** The names of a slice's three operations: loading, success and failure. */
type Names = readonly [loading: string, success: string, failure: string];

export const triple = <Stem extends string>(stem: Stem) =>
  [`${stem}Loading`, `${stem}Success`, `${stem}Failure`] as const;

export const loader = <Success extends string>(success: Success) => ['loader', success, 'error'] as const;

interface Options<Data> {
  /** What `data` starts with. */
  data?: Data;
  /** Success notes its time in `lastLoaded`. */
  stamp?: true;
  /** Success leaves the last `error` in place. */
  keepError?: true;
  /** Failure empties `data`. */
  dropData?: true;
  /** The reply belongs to one member, policy, vehicle or biller: see `dataFor`. */
  owned?: true;
  /** Only the reply to the latest call is stored. Owned data always works like this. */
  latest?: true;
}

type Operation<State> = (state: Draft<State>, action: PayloadAction<never>) => unknown;

type StateOf<Data, Why, O, Fields> = FetchState<Data, Why> &
  (O extends { stamp: true } ? { lastLoaded: number } : unknown) &
  (O extends { owned: true } ? { owner: string | null } : unknown) &
  Fields;

type Actions<Data, Why, Name extends string, N extends Names> = Record<
  N[0] | 'reset',
  ActionCreatorWithoutPayload<`${Name}/${string}`>
> &
  Record<N[1], (data: Data | null, owner?: string) => PayloadAction<Data | null>> &
  Record<N[2], (reason?: Why | null) => PayloadAction<Why | null | undefined>>;

/** What `fetcher` needs of a slice. */
export interface Steps<Payload> {
  loading: () => UnknownAction;
  success: (payload: Payload, owner?: string) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
  owned: boolean;
  /**
   * Call it before a wait. The returned function says afterwards whether the reply may still be stored. If only the
   * latest call counts, that ends when a later call for the same `place` begins.
   */
  begin: (place?: string) => () => boolean;
}

/** The steps of a slice that isn't made by `fetchSlice`. */
export function stepsOf<Payload>(
  loading: () => UnknownAction,
  success: (payload: Payload, owner?: string) => UnknownAction,
  failure: (reason: never) => UnknownAction,
  { owned, latest: isLatestOnly = owned }: { owned?: true; latest?: true } = {},
): Steps<Payload> {
  const calls: Record<string, ReturnType<typeof latest>> = {};
  return {
    loading,
    success,
    failure: failure as (reason: unknown) => UnknownAction,
    owned: !!owned,
    begin: (place = '') => {
      calls[place] ??= latest();
      const isLatest = calls[place]();
      return () => !isLatestOnly || isLatest();
    },
  };
}

type PayloadOf<O> = O extends (...args: infer Args) => unknown
  ? Args extends [unknown, PayloadAction<infer Payload>]
    ? Payload
    : undefined
  : never;

export interface FetchSlice<State, Payload, A> {
  name: string;
  reducer: Reducer<State>;
  actions: A;
  getInitialState: () => State;
  steps: Steps<Payload>;
}

/**
 * A slice for the reply of one call. Types come in two rounds, because `Data` is given and the rest is inferred.
 * `extra.fields` are further fields, `extra.operations` further operations; one that bears a common name replaces it.
 */
export const fetchSlice =
  <Data, Why = [Data] extends [Wrapped<unknown>] ? Wrapped<Reason> : Reason>() =>
  <
    const Name extends string,
    const N extends Names,
    const O extends Options<Data>,
    Fields extends object = object,
    More = Record<never, never>,
  >(
    name: Name,
    names: N,
    options?: O,
    extra?: { fields?: Fields; operations?: More & Record<string, Operation<StateOf<Data, Why, O, Fields>>> },
  ): FetchSlice<
    StateOf<Data, Why, O, Fields>,
    N[1] extends keyof More ? PayloadOf<More[N[1]]> : Data | null,
    Omit<Actions<Data, Why, Name, N>, keyof More> & { [K in keyof More]: PayloadActionCreator<PayloadOf<More[K]>> }
  > => {
    type State = FetchState<unknown, unknown> & { lastLoaded?: number; marked?: Marks; owner?: string | null };
    const { data = null, stamp, keepError, dropData, ...whose } = (options ?? {}) as Options<Data>;
    const { owned } = whose;
    const [loading, success, failure] = names;
    const initialState: State = {
      data,
      isLoading: false,
      error: null,
      ...(stamp && { lastLoaded: 0 }),
      ...(owned && { owner: null }),
      ...extra?.fields,
    };
    const slice = createSlice({
      name,
      initialState,
      reducers: {
        [loading]: (state: State) => {
          state.isLoading = true;
        },
        [success]: {
          prepare: (payload: unknown, owner?: string) => (owned ? { payload, meta: owner } : { payload }),
          reducer: (state: State, action: PayloadAction<unknown, string, string | undefined>) => {
            put(state, 'data', action.payload ?? null);
            state.isLoading = false;
            if (!keepError) state.error = null;
            if (stamp) state.lastLoaded = state.marked?.lastLoaded ? 0 : now();
            if (owned) state.owner = action.meta ?? null;
          },
        },
        [failure]: (state: State, { payload }: PayloadAction<unknown>) => {
          state.isLoading = false;
          state.error = payload;
          if (dropData) state.data = null;
          if (dropData && owned) state.owner = null;
        },
        reset: () => initialState,
        ...(extra?.operations as Record<string, CaseReducer<State>> | undefined),
      },
    });
    const actions = slice.actions as unknown as Record<string, (payload?: unknown, owner?: string) => UnknownAction>;
    const steps = stepsOf(actions[loading]!, actions[success]!, actions[failure]!, whose);
    // The names are literals to the caller and computed here, which createSlice's own types can't express.
    return { name, reducer: slice.reducer, getInitialState: () => initialState, actions, steps } as never;
  };

export interface MemberReply<Data> {
  data?: Data | null;
  familyMemberId?: MemberId;
}

interface MemberState<Data> extends FetchState<Data> {
  owner: string | null;
  familyMemberId: MemberId;
}

/**
 * Shared by the two slices that store a member's reply with the member's id. `familyMemberId` is the member of the last
 * request, and `owner` the member of the stored data. After a failure they differ.
 */
export const memberOperations = {
  success: <Data>(state: MemberState<Data>, { payload }: PayloadAction<MemberReply<Data>>) => {
    state.data = payload.data ?? null;
    state.isLoading = false;
    state.error = null;
    state.familyMemberId = payload.familyMemberId;
    state.owner = ownerKey(payload.familyMemberId);
  },
  failure: (state: MemberState<unknown>, { payload }: PayloadAction<MemberReply<Reason>>) => {
    state.isLoading = false;
    state.error = payload.data;
    state.familyMemberId = payload.familyMemberId;
  },
};

/** The `stateChange` of a plain record. Each given field replaces the stored one, even if it is undefined. */
export const merge = <State extends object>(state: State, { payload }: PayloadAction<Partial<State> | undefined>) => {
  Object.assign(state, payload);
};

/** Makes operations that each replace one field by their payload. */
export const setterOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
