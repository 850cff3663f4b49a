import { callGetMotorCarouselDataApi, callGetPolicySyncDataApi } from '@/api';
import { reply } from '@/api/testReply';
import { store } from '..';
import { authAction } from '../slices/auth';
import { homeAction } from '../slices/home';
import { asyncRootApiCallerIntervalAction } from './home';
import { asyncMotorSyncCallerIntervalAction } from './motor';
import { resetStore } from './resetStore';

jest.mock('@/api', () => ({ callGetPolicySyncDataApi: jest.fn(), callGetMotorCarouselDataApi: jest.fn() }));

const askSync = jest.mocked(callGetPolicySyncDataApi);
const askMotor = jest.mocked(callGetMotorCarouselDataApi);

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(authAction.stateChange({ authToken: 'a', userDetails: { userToken: 'u' } }));
});

afterEach(async () => {
  resetStore();
  await seconds(1000);
  jest.resetAllMocks();
  jest.useRealTimers();
});

describe('the root poll', () => {
  /** The root navigator starts the poll, and starts it again whenever the period changes. */
  const follow = () => {
    let known = store.getState().homeState.refreshFrequency;
    asyncRootApiCallerIntervalAction();
    return store.subscribe(() => {
      const { refreshFrequency } = store.getState().homeState;
      if (refreshFrequency === known) return;
      known = refreshFrequency;
      asyncRootApiCallerIntervalAction();
    });
  };

  test('keeps one chain when the server changes its period', async () => {
    askSync.mockResolvedValue(reply({ refreshFrequency: 30 }));
    const unfollow = follow();
    await seconds(0);
    await seconds(29);
    expect(askSync).toHaveBeenCalledTimes(1);
    await seconds(1);
    expect(askSync).toHaveBeenCalledTimes(2);
    await seconds(300);
    expect(askSync).toHaveBeenCalledTimes(12);

    // A screen that changed the user's data asks for the usual period: the server is asked at once, and names its own.
    store.dispatch(homeAction.stateChange({ refreshFrequency: 10.1 }));
    await seconds(0);
    expect(askSync).toHaveBeenCalledTimes(13);
    await seconds(60);
    expect(askSync).toHaveBeenCalledTimes(15);
    unfollow();
  });

  test.each([
    ['the usual period without one', {}, 0, 10.1],
    ['the usual period for one that would never pause', { refreshFrequency: -1 }, 0, 10.1],
    ['a second for one that would hardly pause', { refreshFrequency: 0.001 }, 0, 1],
    ['an hour for one that no timer can count', { refreshFrequency: 3_600_000 }, 0, 3600],
    ['the stored period after a failure', 'fails', 45, 45],
  ])('waits %s', async (_, answer, stored, period) => {
    store.dispatch(homeAction.stateChange({ refreshFrequency: stored }));
    askSync.mockImplementation(async () => {
      if (typeof answer === 'string') throw new Error(answer);
      return reply(answer);
    });
    asyncRootApiCallerIntervalAction();
    await seconds(period - 0.1);
    expect(askSync).toHaveBeenCalledTimes(1);
    await seconds(0.1);
    expect(askSync).toHaveBeenCalledTimes(2);
  });

  test('shows only the first of several failures in a row', async () => {
    const answers = ['fails', 'fails', 'fails', 'comes', 'fails'];
    askSync.mockImplementation(async () => {
      if (answers.shift() === 'fails') throw new Error('no line');
      return reply({ refreshFrequency: 10 });
    });
    store.dispatch(homeAction.stateChange({ refreshFrequency: 10 }));
    asyncRootApiCallerIntervalAction();
    await seconds(40);
    expect(askSync.mock.calls).toEqual([[false], [true], [true], [true], [false]]);
  });

  test('ends with the session, and needs both tokens', async () => {
    askSync.mockResolvedValue(reply({ refreshFrequency: 10 }));
    asyncRootApiCallerIntervalAction();
    await seconds(0);
    resetStore();
    store.dispatch(authAction.stateChange({ authToken: 'b' }));
    asyncRootApiCallerIntervalAction();
    await seconds(100);
    expect(askSync).toHaveBeenCalledTimes(1);
  });
});

describe('the motor poll', () => {
  beforeEach(() => {
    askMotor.mockResolvedValue(reply({}));
  });

  test('goes on until its last user has stopped it', async () => {
    asyncMotorSyncCallerIntervalAction();
    await seconds(0);
    // The next screen gains the focus before the first one loses it.
    asyncMotorSyncCallerIntervalAction();
    asyncMotorSyncCallerIntervalAction(true);
    await seconds(10);
    expect(askMotor).toHaveBeenCalledTimes(3);
    asyncMotorSyncCallerIntervalAction(true);
    await seconds(100);
    expect(askMotor).toHaveBeenCalledTimes(3);
  });

  test('does not go on after a stop that came during a request', async () => {
    let answer = (_: never) => {};
    askMotor.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
    asyncMotorSyncCallerIntervalAction();
    asyncMotorSyncCallerIntervalAction(true);
    answer(reply({ refreshFrequencySeconds: 5 }));
    await seconds(100);
    expect(askMotor).toHaveBeenCalledTimes(1);
  });
});
