import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import * as api from '@/api';
import { reply } from '@/api/testReply';
import { phone } from '@/platform/browserPhone';
import {
  fetchFamilyDashboardData,
  fetchFamilyPolicy,
  fetchLocationDetails,
  getAllFamilyMembersData,
  getRegisteredMailApi,
  StoreProvider,
  store,
} from '@/store';
import { resetStore } from '@/store/actions';
import { familyPolicyActions } from '@/store/slices/family';
import { useFetched } from './useFetched';

jest.mock('@/api', () => ({
  getFamilyPolicy: jest.fn(),
  getFamilyDashboardData: jest.fn(),
  getAllFamilyMembersDetails: jest.fn(),
  getRegisteredMailCalling: jest.fn(),
  locDetails: jest.fn(),
}));

jest.mock('@/platform/appState', () => {
  const { appStateChange, phone } = jest.requireActual('@/platform/browserPhone');
  return { appState: { current: () => phone.appState, onChange: appStateChange.on } };
});

const MINUTE = 60_000;
const wait = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const refused = { message: 'no' };

/** Answers each call after a second. */
const answering = (call: unknown, answer: (...args: never[]) => unknown) =>
  (call as jest.Mock).mockImplementation(async (...args: never[]) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return answer(...args);
  });

const show = <Result, Props>(hook: (props: Props) => Result, initialProps?: Props) =>
  renderHook(hook, { wrapper: StoreProvider, initialProps });

const idle = { loading: false, hasError: false };
const loading = { loading: true, hasError: false };
const failed = { loading: false, hasError: true };

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});
afterEach(() => {
  jest.resetAllMocks();
  jest.useRealTimers();
});

describe('what is missing is loaded', () => {
  const load = api.getFamilyPolicy;
  const open = () => show(() => useFetched('familyPolicy', fetchFamilyPolicy));

  test.each<[string, unknown]>([
    ['a refusal', refused],
    ['an answer without data', reply(null)],
    ['a reply that has only been accepted', { ...(reply([]) as object), status: 202 }],
  ])('%s is a failure with "Retry"', async (_, answer) => {
    answering(load, () => answer);
    const { result } = open();
    expect(result.current).toMatchObject({ data: null, dataStatus: loading });
    await wait();
    expect(result.current).toMatchObject({ data: null, dataStatus: failed });
    await wait(MINUTE);
    expect(load).toHaveBeenCalledTimes(1);

    answering(load, () => reply({ familyPolicies: [] }));
    let isLoaded: Promise<boolean> | undefined;
    act(() => {
      isLoaded = result.current.retry();
    });
    expect(result.current.dataStatus).toEqual(loading);
    await wait();
    expect(await isLoaded).toBe(true);
    expect(result.current).toMatchObject({ data: { familyPolicies: [] }, dataStatus: idle, reloadStatus: idle });
  });

  test('once for all parts of a screen, and not again for the next screen', async () => {
    answering(load, () => reply({ id: 1 }));
    const parts = [open(), open()];
    await wait();
    parts.push(open());
    for (const { result } of parts) expect(result.current).toMatchObject({ data: { id: 1 }, reloadStatus: idle });
    expect(load).toHaveBeenCalledTimes(1);
  });

  test('also after the slice was emptied', async () => {
    answering(load, () => reply({ id: 1 }));
    const { result } = open();
    await wait();
    act(() => void store.dispatch(familyPolicyActions.reset()));
    expect(result.current).toMatchObject({ data: null, dataStatus: loading });
    await wait();
    expect(result.current.data).toEqual({ id: 1 });
  });
});

test('no data counts as an answer where the caller says so, and a refusal never does', async () => {
  const load = api.getRegisteredMailCalling;
  answering(load, () => reply(null, 0));
  const { result } = show(() => useFetched('getRegisteredMail', { load: getRegisteredMailApi, mayBeNull: true }));
  await wait();
  expect(result.current).toMatchObject({ data: null, dataStatus: failed });
  answering(load, () => reply(null));
  act(() => void result.current.retry());
  await wait();
  expect(result.current).toMatchObject({ data: null, dataStatus: idle, reloadStatus: idle });
  expect(load).toHaveBeenCalledTimes(2);
});

test('half a minute without an answer is a failure until the answer comes', async () => {
  let answer = (_: never) => {};
  jest.mocked(api.getRegisteredMailCalling).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = show(() => useFetched('getRegisteredMail', { load: getRegisteredMailApi, mayBeNull: true }));
  await wait(MINUTE / 2);
  expect(result.current.dataStatus).toEqual(failed);
  await act(async () => answer(reply(null) as never));
  expect(result.current).toMatchObject({ data: null, dataStatus: idle });
});

test('data that ages is loaded at each opening, behind what is held, and a failed reload takes nothing away', async () => {
  const load = api.getAllFamilyMembersDetails;
  const open = () => show(() => useFetched('familyMembers', { load: getAllFamilyMembersData, anew: 'opening' }));
  answering(load, () => reply(['Asha']));
  const first = open();
  // The slice starts with an empty list, which says nothing about the family.
  expect(first.result.current).toMatchObject({ data: null, dataStatus: loading });
  await wait();
  first.unmount();

  const { result } = open();
  expect(result.current).toMatchObject({ data: { data: ['Asha'] }, dataStatus: idle, reloadStatus: loading });
  answering(load, () => refused);
  act(() => void result.current.retry());
  await wait();
  expect(store.getState().familyMembers.data).toBeNull();
  expect(result.current).toMatchObject({ data: { data: ['Asha'] }, dataStatus: idle, reloadStatus: failed });

  answering(load, () => reply(['Asha', 'Ravi']));
  for (const [away, names] of [
    [MINUTE, ['Asha']],
    [10 * MINUTE, ['Asha', 'Ravi']],
  ] as const) {
    phone.appState = 'background';
    await wait(away);
    phone.appState = 'active';
    await wait();
    expect(result.current.data).toMatchObject({ data: names });
  }
});

test('data that ages and couldn’t be loaded at all is asked for again when the user is back', async () => {
  const load = api.getAllFamilyMembersDetails;
  answering(load, () => refused);
  const { result } = show(() => useFetched('familyMembers', { load: getAllFamilyMembersData, anew: 'opening' }));
  await wait();
  expect(result.current.dataStatus).toEqual(failed);
  answering(load, () => reply(['Asha']));
  act(() => {
    phone.appState = 'background';
    phone.appState = 'active';
  });
  await wait();
  expect(result.current.data).toMatchObject({ data: ['Asha'] });
});

const nameOf = (data: unknown) => (data as { name?: string } | null)?.name;
const useDashboard = (id: number) => useFetched('familyDashboardData', fetchFamilyDashboardData, id);

test('an empty answer counts, also where the slice starts with an empty record', async () => {
  const load = api.locDetails;
  answering(load, () => reply({}));
  const { result } = show(() => useFetched('getMapsDetails', () => fetchLocationDetails(1, 2)));
  await wait(MINUTE);
  expect(result.current).toMatchObject({ data: {}, dataStatus: idle });
  expect(load).toHaveBeenCalledTimes(1);
});

describe('data that belongs to somebody', () => {
  const load = api.getFamilyDashboardData;
  beforeEach(() => answering(load, (id: number) => reply({ name: `of ${id}` })));

  test('is never shown for another', async () => {
    const seen: string[] = [];
    const { rerender } = show<void, number>((id) => {
      const { data, dataStatus } = useDashboard(id);
      seen.push(`${id}: ${nameOf(data) ?? (dataStatus.loading ? 'loading' : 'failed')}`);
    }, 1);
    await wait();
    rerender(2);
    await wait();
    answering(load, () => refused);
    rerender(3);
    await wait();
    expect([...new Set(seen)]).toEqual(['1: loading', '1: of 1', '2: loading', '2: of 2', '3: loading', '3: failed']);
  });

  test('stands side by side without an endless race', async () => {
    const both = [1, 2].map((id) => show(() => useDashboard(id)));
    await wait(MINUTE);
    expect(both.map(({ result }) => nameOf(result.current.data))).toEqual(['of 1', 'of 2']);
    expect(jest.mocked(load).mock.calls).toEqual([[1], [2], [1]]);
  });
});

describe('a screen beneath another one', () => {
  const Stack = createNativeStackNavigator<{ Member: { id: number }; Family: undefined }>();
  type Steps = Pick<NativeStackNavigationProp<{ Member: { id: number }; Family: undefined }>, 'push' | 'goBack'>;

  function open(name: 'Member' | 'Family') {
    let steps!: Steps;
    render(
      <StoreProvider>
        <NavigationContainer>
          <Stack.Navigator
            initialRouteName={name}
            screenListeners={({ navigation }) => {
              steps = navigation;
              return {};
            }}
          >
            <Stack.Screen name="Member" component={Member} initialParams={{ id: 1 }} />
            <Stack.Screen name="Family" component={Family} />
          </Stack.Navigator>
        </NavigationContainer>
      </StoreProvider>,
    );
    const go = async (step: (navigation: Steps) => void) => {
      act(() => step(steps));
      await wait(MINUTE);
    };
    return {
      go,
      drawn: () => screen.getAllByText(/: /, { includeHiddenElements: true }).map((text) => text.props.children),
    };
  }

  test('keeps its own data when another owner’s takes the slice, and asks again when the user is back', async () => {
    const load = jest.mocked(api.getFamilyDashboardData);
    answering(load, (id: number) => reply({ name: `of ${id}` }));
    const { go, drawn } = open('Member');
    await wait();
    await go((steps) => steps.push('Member', { id: 2 }));
    expect(drawn()).toEqual(['1: of 1', '2: of 2']);
    expect(load.mock.calls).toEqual([[1], [2]]);
    await go((steps) => steps.goBack());
    expect(drawn()).toEqual(['1: of 1']);
    expect(load.mock.calls).toEqual([[1], [2], [1]]);
  });

  test('knows from its first moment in front that newer data is on its way', async () => {
    answering(api.getFamilyPolicy, () => reply({ name: 'family' }));
    const { go } = open('Family');
    await wait();
    await go((steps) => steps.push('Member', { id: 2 }));
    familySeen.length = 0;
    await go((steps) => steps.goBack());
    expect(familySeen).toEqual(['family, loading', 'family']);
  });
});

function Member({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  return <Text>{`${id}: ${nameOf(useDashboard(id).data)}`}</Text>;
}

/** The texts that the screen drew while it had the focus, without repetitions. */
const familySeen: string[] = [];

function Family() {
  const { data, reloadStatus } = useFetched('familyPolicy', { load: fetchFamilyPolicy, anew: 'focus' });
  const text = nameOf(data) + (reloadStatus.loading ? ', loading' : '');
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && familySeen.at(-1) !== text) familySeen.push(text);
  }, [isFocused, text]);
  return null;
}
