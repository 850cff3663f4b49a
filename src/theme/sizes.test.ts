type Phone = { name: string; width: number; height: number; isTablet?: boolean; bar?: number; window?: number };

/** `window`: the width that the app starts in, where that isn't the phone's. */
function sizesOn({ name, width, height, isTablet = false, bar, window = width }: Phone) {
  jest.resetModules();
  jest.doMock('@/platform/platformName', () => ({ platformName: () => name }));
  jest.doMock('@/platform/deviceInfo', () => ({ deviceInfo: { isTablet } }));
  jest.doMock('@/platform/statusBar', () => ({ statusBar: { height: bar } }));
  const rest = { scale: 1, fontScale: 1 };
  require('react-native').Dimensions.set({
    window: { ...rest, width: window, height },
    screen: { ...rest, width, height },
  });
  return { ...require('./sizes'), ...require('./spacing'), ...require('@/platform/frame') };
}

test('sizes stretch with the window, and only iPads have a wider design', () => {
  const phone = sizesOn({ name: 'android', width: 411, height: 800 });
  expect(phone.SIZE_16).toBeCloseTo(18.2667, 4);
  expect(phone.reverseScaleSize(phone.SIZE_16)).toBe(16);
  const iPad = { name: 'ios', width: 810, height: 1080, isTablet: true };
  expect(sizesOn(iPad).SCALE_10).toBe(10.125);
  expect(sizesOn({ ...iPad, window: 360 }).SCALE_10).toBe(10);
  const tablet = sizesOn({ ...iPad, name: 'android' });
  expect(tablet.SCALE_10 * tablet.stretch()).toBeCloseTo(22.5);
});

test('the height of the status bar is known on every phone', () => {
  expect(sizesOn({ name: 'android', width: 360, height: 900 }).TOP).toBe(0);
  expect(sizesOn({ name: 'android', width: 360, height: 900, bar: 28 }).TOP).toBe(28);
  expect(sizesOn({ name: 'ios', width: 375, height: 812 })).toMatchObject({ TOP: 44, IS_BIG: false });
  expect(sizesOn({ name: 'ios', width: 375, height: 667 }).TOP).toBe(20);
});
