import { vault } from '@/platform/storage';
import { followOtherTabs } from './otherTabs.web';
import { keepSaved } from './saving';

const session = (authToken: string) => JSON.stringify({ authToken });
const home = '{"name":"Ananya"}';

test.each([
  { change: 'a logout', newValue: null, authState: undefined, reloads: 1, isKept: false },
  { change: 'a logout that this tab has written over', newValue: null, authState: 'a', reloads: 1, isKept: false },
  { change: 'somebody else who signed in', newValue: session('b'), authState: 'b', reloads: 1, isKept: true },
  { change: 'a logout, heard after the next sign-in', newValue: null, authState: 'b', reloads: 1, isKept: true },
  { change: 'a change in the same session', newValue: session('a'), authState: 'a', reloads: 0, isKept: true },
])('another tab reports $change', ({ newValue, authState, reloads, isKept }) => {
  const addEventListener = jest.fn();
  const reload = jest.fn();
  Object.assign(window, { addEventListener, location: { reload } });
  keepSaved({ getState: () => ({}), subscribe: () => () => undefined }, []);
  followOtherTabs(() => 'a');
  vault.set('root.homeState', home);
  if (authState) vault.set('root.authState', session(authState));
  else vault.remove('root.authState');

  addEventListener.mock.calls[0][1]({ key: 'vault.root.authState', newValue });
  expect(reload).toHaveBeenCalledTimes(reloads);
  expect(vault.keys()).toEqual(isKept ? expect.arrayContaining(['root.homeState', 'root.authState']) : []);
});
