import { Dimensions } from 'react-native';

const { window, screen } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
afterEach(() => Dimensions.set({ window, screen }));

const fold = { width: 360, height: 800 };
const unfolded = { width: 673, height: 841 };
const onItsSide = { width: 1280, height: 800 };

test.each([
  ['starts folded', fold],
  ['starts unfolded', unfolded],
  ['starts on the side of a tablet', onItsSide],
])('an app that %s can be read folded, and shows enough of a page in any wider window', (_, start) => {
  const open = (size: typeof fold) =>
    Dimensions.set({ window: { ...window, ...size }, screen: { ...screen, ...size } });
  open(start);
  jest.isolateModules(() => {
    const { stretch } = require('./frame');
    open(fold);
    expect(stretch()).toBeGreaterThan(0.8);
    for (const wide of [unfolded, onItsSide]) {
      open(wide);
      expect(stretch()).toBeGreaterThan(1);
      expect(wide.height / stretch()).toBeGreaterThanOrEqual(549);
    }
  });
});
