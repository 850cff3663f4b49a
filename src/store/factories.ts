import {
  type ActionCreatorWithoutPayload,
  type CaseReducer,
  createSlice,
  type Draft,
  type PayloadAction,
  type PayloadActionCreator,
  type Reducer,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { ApiEnvelope, ApiError, ApiResponse, Outcome } from '@/api';
import { now } from '@/common/clock';
import { isUser, type MemberId } from '@/common/members';
import { latest, sameSession } from '@/common/session';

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

/** Why a call failed: its message where nothing else is said. */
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
  /** A call that another one has overtaken stores nothing. Goes without saying for owned data. */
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
interface Steps<Payload> {
  loading: () => UnknownAction;
  success: (payload: Payload, owner?: string) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
  owned: boolean;
  /**
   * Call it before a wait; what it gives tells afterwards whether the reply may still be stored: its session is not
   * over and, where the latest call wins, no later one has begun for the same place.
   */
  begin: (place?: string) => () => boolean;
}

/** The steps of a slice that is written out. */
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
      const isCurrent = sameSession();
      calls[place] ??= latest();
      const isLatest = calls[place]();
      return () => isCurrent() && (!isLatestOnly || isLatest());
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
    type State = FetchState<unknown, unknown> & { lastLoaded?: number; owner?: string | null };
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
            state.data = action.payload ?? null;
            state.isLoading = false;
            if (!keepError) state.error = null;
            if (stamp) state.lastLoaded = now();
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
 * What two slices do that file a member's reply with the member's id. `familyMemberId` names the member asked for
 * last, `owner` the one whose data is held: after a failure they differ.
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

type OwnerId = MemberId | boolean;

/** Whose data it is, as one text. All ids of the user read alike, and like none at all. */
export const ownerKey = (...ids: readonly OwnerId[]) =>
  ids
    .map((id) => (typeof id !== 'boolean' && isUser(id) ? '' : String(id)))
    .join('|')
    .replace(/\|+$/, '');

/**
 * The data of a slice that holds one member's, policy's, vehicle's or biller's reply at a time: nothing while the
 * data held is another's.
 */
export const dataFor = <Data>(state: { data: Data | null; owner: string | null }, ...ids: readonly OwnerId[]) =>
  state.owner === ownerKey(...ids) ? state.data : null;

/** What success stores of a reply. */
export const body = <Data>(reply: ApiResponse<Data>) => reply.data;
export const bodyData = <Data>(reply: ApiResponse<Data>) => reply.data.data ?? null;

/** For a call that always has data: a reply without counts as a failure, and what is held stays. */
export function sureData<Data>(reply: ApiResponse<Data>) {
  const data = reply.data?.data;
  if (data == null) throw { message: 'The reply has no data' } satisfies ApiError;
  return data;
}

/** What a failure stores, where it isn't the message. */
export const whole = (reply: Failure) => reply;

/** Only plain records go into the store. The calls' own failures are such records already. */
export const plainFailure = (error: unknown): ApiError =>
  error instanceof Error ? { message: error.message } : (error as ApiError);

export type AppThunkDispatch = ThunkDispatch<unknown, undefined, UnknownAction>;
export type Thunk<Result> = (dispatch: AppThunkDispatch) => Promise<Result>;

interface FetcherOptions<Args extends unknown[], Data> {
  /** Failures are stored as { payload: reason }. */
  wrapFailure?: true;
  /** What a failure stores of the outcome; its message by default. */
  refusal?: (reply: Outcome<Data>, args: Args) => unknown;
  /** What is stored when the call rejects or its reply can't be read; the plain failure by default. */
  thrown?: (failure: ApiError, args: Args) => unknown;
  /** Runs after the success is stored. */
  done?: (dispatch: AppThunkDispatch, reply: ApiResponse<Data>) => void;
  /** Runs after the failure of a reply is stored. */
  refused?: (reply: Outcome<Data>) => void;
  /** Whose data the reply is, in the words of `dataFor`; the call's arguments by default. */
  owner?: (args: Args) => readonly OwnerId[];
  /** The place that the reply fills, where a slice keeps several. Only calls for the same one overtake each other. */
  place?: (args: Args) => string;
}

export const messageOf = (reply: Outcome<unknown>) => reply.message;

/**
 * The thunk of a fetch slice. It resolves with the outcome of the call, whatever that was, or with nothing after an
 * exception. A status of 200 alone is a success.
 */
export function fetcher<Args extends unknown[], Data, Payload>(
  slice: { steps: Steps<Payload> },
  call: (...args: Args) => Promise<Outcome<Data>>,
  take: (reply: ApiResponse<Data>, args: Args) => NoInfer<Payload>,
  options: FetcherOptions<Args, Data> = {},
) {
  const { wrapFailure, refusal = messageOf, thrown = (failure) => failure, done, refused } = options;
  const { loading, success, failure, owned, begin } = slice.steps;
  const ownerOf = options.owner ?? ((args: Args) => args as readonly OwnerId[]);
  const owner = (args: Args) => (owned ? ownerKey(...ownerOf(args)) : undefined);
  const fail = (reason: unknown) => failure(wrapFailure ? { payload: reason } : reason);

  return (...args: Args): Thunk<Outcome<Data> | undefined> =>
    async (dispatch) => {
      const current = begin(options.place?.(args));
      dispatch(loading());
      try {
        const reply = await call(...args);
        if (!current()) return reply;
        if (reply.status === 200) {
          dispatch(success(take(reply, args), owner(args)));
          done?.(dispatch, reply);
        } else {
          dispatch(fail(refusal(reply, args)));
          refused?.(reply);
        }
        return reply;
      } catch (error) {
        if (current()) dispatch(fail(thrown(plainFailure(error), args)));
      }
    };
}

/** Like `fetcher`, for the slices that hold `Wrapped` data: successes and failures are stored as { payload: … }. */
export const wrappingFetcher = <Args extends unknown[], Data, Payload>(
  slice: { steps: Steps<Wrapped<Payload> | null> },
  call: (...args: Args) => Promise<Outcome<Data>>,
  take: (reply: ApiResponse<Data>, args: Args) => NoInfer<Payload>,
  options: FetcherOptions<Args, Data> = {},
) => fetcher(slice, call, (reply, args) => ({ payload: take(reply, args) }), { ...options, wrapFailure: true });

/** The `stateChange` of a plain record: each field given replaces that field whole, also with no value. */
export const merge = <State extends object>(state: State, { payload }: PayloadAction<Partial<State> | undefined>) => {
  Object.assign(state, payload);
};

/** Makes operations that each replace one field by what they are given. */
export const setterOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
