import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { ApiError, ApiResponse, Outcome } from '@/api';
import type { Failure, Steps, Wrapped } from './fetchSlice';
import { type OwnerId, ownerKey } from './owners';

/** The part of a reply that a success stores. */
export const body = <Data>(reply: ApiResponse<Data>) => reply.data;
export const bodyData = <Data>(reply: ApiResponse<Data>) => reply.data.data ?? null;

/** Stores the whole failure, not only its message. */
export const whole = (reply: Failure) => reply;

/** The store takes only plain records. The failures of calls are plain already. */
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
  /** For a slice with several places: the place of the reply. A later call outdates only those for the same place. */
  place?: (args: Args) => string;
}

export const messageOf = (reply: Outcome<unknown>) => reply.message;

/**
 * The thunk of a fetch slice. It resolves with the reply or the failure of the call, or with nothing after an
 * exception. Only a status of 200 is a success.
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
