/** @jest-environment jsdom */
// The browser build finds its own twins; here they are named.
jest.mock('./installationId', () => jest.requireActual('./installationId.web'));

function startPage(address: string, device = {}) {
  window.history.replaceState({ spare: 2 }, '', address);
  Object.assign(window, { vantiro: { device } });
  let modules!: ReturnType<typeof load>;
  jest.isolateModules(() => {
    modules = load();
  });
  modules.connectScript({
    store: { getState: jest.fn(), dispatch: jest.fn() },
    open: jest.fn(),
    route: jest.fn(),
    back: jest.fn(),
  });
  return modules;
}
const load = () => ({
  ...(require('@/common/clock') as typeof import('@/common/clock')),
  ...(require('./script.web') as typeof import('./script.web')),
  ...(require('./links.web') as typeof import('./links.web')),
  ...(require('./appState.web') as typeof import('./appState.web')),
  ...(require('./smsCode.web') as typeof import('./smsCode.web')),
  ...(require('./permissions.web') as typeof import('./permissions.web')),
  ...(require('./deviceLock.web') as typeof import('./deviceLock.web')),
});

test('the path of the page starts the app once and leaves the address', async () => {
  const { links } = startPage('/policy-details/12/Motor?from=sms');
  expect(await links.launchLink()).toBe('vantiro://policy-details/12/Motor?from=sms');
  expect(window.location.href).toBe('http://localhost/');
  expect(window.history.state).toEqual({ spare: 2 });
  expect(await startPage('/').links.launchLink()).toBeNull();
});

test('a device given before the page loads answers from the start', async () => {
  const { deviceLock, permissions } = startPage('/', {
    lock: { enrolled: true },
    permissions: { location: 'blocked' },
  });
  expect(await deviceLock.isEnrolled()).toBe(true);
  expect(await deviceLock.authenticate()).toBe(true);
  expect(await permissions.check('location')).toBe('blocked');
  expect(await permissions.check('camera')).toBe('denied');
  expect(await permissions.request('camera')).toBe('granted');
  expect(await permissions.check('camera')).toBe('granted');
});

test('what the script changes reaches the app', async () => {
  const { links, appState, smsCode } = startPage('/');
  const heard: unknown[] = [];
  links.onLink((url) => heard.push(url));
  const stop = appState.onChange((status) => heard.push(status));
  window.vantiro.link('vantiro://profile');
  window.vantiro.device.appState = 'background';
  stop();
  window.vantiro.device.appState = 'active';
  expect(heard).toEqual(['vantiro://profile', 'background']);

  window.vantiro.device.smsCode = 'Call 18001234567. Your code is 402718.';
  const code = await new Promise((resolve) => smsCode.listen(resolve));
  expect(code).toBe('402718');
  // A message is read only once, so the next screen that waits gets a new code.
  expect(window.vantiro.device.smsCode).toBeNull();
});

test.each(['javascript:alert(1)', 'data:text/html,x', 'upi://pay', '/profile'])('%s is not opened', async (url) => {
  const { links } = startPage('/');
  await expect(links.open(url)).rejects.toThrow('Nothing opens');
  expect(window.vantiro.device.opened).toEqual([]);
});

test('the clock moves', () => {
  const { now } = startPage('/');
  const before = now();
  window.vantiro.device.clock = 3_600_000;
  expect(now() - before).toBeGreaterThanOrEqual(3_600_000);
});
