type Phone = { name: string; width: number; height: number; isTablet?: boolean; bar?: number };

function sizesOn({ name, width, height, isTablet = false, bar }: Phone) {
  jest.resetModules();
  jest.doMock('@/platform/platformName', () => ({ platformName: () => name }));
  jest.doMock('@/platform/frame', () => ({ frame: { width, height, screen: { width, height } } }));
  jest.doMock('@/platform/deviceInfo', () => ({ deviceInfo: { isTablet } }));
  jest.doMock('@/platform/statusBar', () => ({ statusBar: { height: bar } }));
  return { ...require('./sizes'), ...require('./spacing') };
}

test('sizes stretch with the window, and only iPads have a wider design', () => {
  const phone = sizesOn({ name: 'android', width: 411, height: 800 });
  expect(phone.SIZE_16).toBeCloseTo(18.2667, 4);
  expect(phone.reverseScaleSize(phone.SIZE_16)).toBe(16);
  expect(sizesOn({ name: 'ios', width: 810, height: 1080, isTablet: true }).SCALE_10).toBe(10.125);
  expect(sizesOn({ name: 'android', width: 810, height: 1080, isTablet: true }).SCALE_10).toBe(22.5);
});

test('the height of the status bar is known on every phone', () => {
  expect(sizesOn({ name: 'android', width: 360, height: 900 }).TOP).toBe(0);
  expect(sizesOn({ name: 'android', width: 360, height: 900, bar: 28 }).TOP).toBe(28);
  expect(sizesOn({ name: 'ios', width: 375, height: 812 })).toMatchObject({ TOP: 44, IS_BIG: false });
  expect(sizesOn({ name: 'ios', width: 375, height: 667 }).TOP).toBe(20);
});
