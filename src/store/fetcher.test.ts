import { configureStore } from '@reduxjs/toolkit';
import type { ApiError, ApiResponse } from '@/api';
import { moveClock, now } from '@/common/clock';
import { body, bodyData, fetcher, messageOf, whole, wrappingFetcher } from './fetcher';
import { type Failure, type FetchState, fetchSlice, loader, triple, type Wrapped } from './fetchSlice';
import { dataFor } from './owners';

const reply = <Data>(data: Data, status = 200): ApiResponse<Data> => ({
  status,
  statusText: '',
  data: { status: 1, message: 'said', data },
});
const refusal: ApiError = {
  response: { status: 400, statusText: '', data: { message: 'why' } },
  message: 'Request failed',
};

/** A call that the test answers, in whatever order. */
function callInHand<Args extends unknown[] = [id?: number]>() {
  const answers: ((outcome: ApiResponse<string> | ApiError) => void)[] = [];
  const call = (..._: Args) => new Promise<ApiResponse<string> | ApiError>((resolve) => answers.push(resolve));
  return { call, answers };
}

function mount<State>(slice: { getInitialState: () => State; reducer: unknown }) {
  const store = configureStore({ reducer: slice.reducer as never });
  return { state: () => store.getState() as State, dispatch: store.dispatch as (thunk: unknown) => Promise<unknown> };
}

afterEach(() => moveClock(0));

test('a slice keeps its data through a failure, and with `keepError` its older error too', async () => {
  const plain = fetchSlice<string>()('Plain', triple('fetch'), { stamp: true });
  const strict = fetchSlice<string>()('Strict', loader('details'), { keepError: true, dropData: true });
  const outcomes = [reply('first'), refusal, reply('second')];
  const seen = [plain, strict].map(async (slice) => {
    const { state, dispatch } = mount<FetchState<string>>(slice);
    const load = fetcher(slice, async (turn: number) => outcomes[turn]!, bodyData);
    const states = [];
    for (const turn of [0, 1, 2]) {
      const done = dispatch(load(turn));
      expect(state().isLoading).toBe(true);
      expect(await done).toBe(outcomes[turn]);
      states.push([state().data, state().error]);
      expect(state().isLoading).toBe(false);
    }
    return states;
  });
  expect(await Promise.all(seen)).toEqual([
    [
      ['first', null],
      ['first', 'Request failed'],
      ['second', null],
    ],
    [
      ['first', null],
      [null, 'Request failed'],
      ['second', 'Request failed'],
    ],
  ]);
});

test('only success is stamped, with the time of the app', () => {
  const slice = fetchSlice<string>()('Stamped', triple('fetch'), { stamp: true });
  moveClock(5_000_000);
  const before = now();
  const loaded = slice.reducer(undefined, slice.actions.fetchSuccess('data'));
  expect(loaded.lastLoaded).toBeGreaterThanOrEqual(before);
  moveClock(9_000_000);
  expect(slice.reducer(loaded, slice.actions.fetchFailure('no')).lastLoaded).toBe(loaded.lastLoaded);
});

test('what is stored of a reply, a refusal and an exception', async () => {
  const slice = fetchSlice<string>()('Plain', triple('fetch'));
  const nested = fetchSlice<Wrapped<ReturnType<typeof body<string>>>>()('Nested', loader('details'));
  const created = reply('made', 201);
  const answer = async (outcome: ApiResponse<string> | ApiError) => outcome;
  const unreadable = { status: 200, statusText: '', data: null } as never;
  const after = async (at: typeof slice | typeof nested, thunk: unknown) => {
    const { state, dispatch } = mount<{ data: unknown; error: unknown }>(at);
    const result = await dispatch(thunk);
    return { data: state().data, error: state().error, result };
  };

  // A status other than 200 is a failure without a message.
  expect(await after(slice, fetcher(slice, answer, bodyData)(created))).toEqual({
    data: null,
    error: undefined,
    result: created,
  });
  expect((await after(slice, fetcher(slice, answer, bodyData, { refusal: whole })(refusal))).error).toEqual(refusal);
  expect(await after(nested, wrappingFetcher(nested, answer, body)(reply('deep')))).toMatchObject({
    data: { payload: { status: 1, message: 'said', data: 'deep' } },
  });
  expect((await after(nested, wrappingFetcher(nested, answer, body)(refusal))).error).toEqual({
    payload: 'Request failed',
  });
  // A plain record, so that it can be saved.
  const { error, result } = await after(slice, fetcher(slice, answer, bodyData)(unreadable));
  expect(error).toEqual({ message: expect.any(String) });
  expect(result).toBeUndefined();
});

test('data is given only for its own owner, and the latest call wins', async () => {
  const slice = fetchSlice<string>()('Owned', triple('fetch'), { owned: true });
  const { state, dispatch } = mount(slice);
  const { call, answers } = callInHand();
  const load = fetcher(slice, call, bodyData);

  const first = dispatch(load(1));
  answers[0]!(reply('of 1'));
  await first;
  expect([dataFor(state(), 1), dataFor(state(), '1', null), dataFor(state(), 2), dataFor(state())]).toEqual([
    'of 1',
    'of 1',
    null,
    null,
  ]);

  // The second member's load fails after the first one's late reply.
  const late = dispatch(load(1));
  const other = dispatch(load(2));
  answers[1]!(reply('late'));
  await late;
  expect(state()).toMatchObject({ data: 'of 1', isLoading: true });
  answers[2]!(refusal);
  await other;
  expect(state()).toMatchObject({ data: 'of 1', isLoading: false, error: 'Request failed' });
  expect(dataFor(state(), 2)).toBeNull();

  // All the ids of the user are one owner.
  const own = dispatch(load(0));
  answers[3]!(reply('own'));
  await own;
  expect([dataFor(state(), null), dataFor(state(), ''), dataFor(state())]).toEqual(['own', 'own', 'own']);
});

test('the types know what a slice holds and which operations it has', () => {
  const slice = fetchSlice<{ link: string }>()('Typed', triple('fetch'), {}, { fields: { count: 0 } });
  const state = slice.getInitialState();
  const typed: [string | undefined, number, string | Failure | null | undefined] = [
    state.data?.link,
    state.count,
    state.error,
  ];
  expect(typed).toEqual([undefined, 0, null]);
  // @ts-expect-error a misspelt operation
  expect(slice.actions.fetchSucess).toBeUndefined();
  // @ts-expect-error a field that the data doesn't have
  expect(state.data?.url).toBeUndefined();
  // @ts-expect-error a call that answers with something else
  fetcher(slice, async () => reply(1), bodyData);
  expect(messageOf(refusal)).toBe('Request failed');
});
