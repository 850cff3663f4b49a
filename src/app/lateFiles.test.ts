test('a late part waits for all files that it needs, and asks again when one did not come', async () => {
  const table = { files: ['shared.js', 'home.js', 'garage.js'], needs: { 12: [0, 1], 13: [0, 2] } };
  const asked: string[] = [];
  let isOffline = true;
  const loader = {
    __loadBundleAsync: async (file: string) => {
      asked.push(file);
      if (isOffline && file === 'shared.js') throw new Error('offline');
    },
  };
  Object.assign(globalThis, { document: { querySelector: () => ({ textContent: JSON.stringify(table) }) } }, loader);
  jest.requireActual('./lateFiles.web');
  const load = (part: string) => (globalThis as unknown as typeof loader).__loadBundleAsync(part);

  await expect(load('12')).rejects.toThrow('offline');
  isOffline = false;
  await load('12');
  await load('13');
  expect(asked).toEqual(['shared.js', 'home.js', 'shared.js', 'home.js', 'shared.js', 'garage.js']);
});
