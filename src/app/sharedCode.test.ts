test('the shared file runs before the first one that needs it, and is asked for again if it failed', async () => {
  const asked: string[] = [];
  const answers: ((hasCome: boolean) => void)[] = [];
  const page = {
    querySelector: () => ({ content: 'shared.js' }),
    createElement: () => ({}),
    head: { append: () => undefined },
  };
  const loader = {
    __loadBundleAsync: (path: string) => {
      asked.push(path);
      return new Promise<void>((resolve, reject) => {
        answers.push((hasCome) => (hasCome ? resolve() : reject(new Error('offline'))));
      });
    },
  };
  Object.assign(globalThis, { document: page }, loader);
  jest.requireActual('./sharedCode.web');
  const load = (path: string) => (globalThis as unknown as typeof loader).__loadBundleAsync(path);

  const failing = expect(load('home.js')).rejects.toThrow('offline');
  answers[0]?.(false);
  await failing;
  const home = load('home.js');
  expect(asked).toEqual(['shared.js', 'shared.js']);
  answers[1]?.(true);
  await Promise.resolve();
  await Promise.resolve();
  expect(asked).toEqual(['shared.js', 'shared.js', 'home.js']);
  answers[2]?.(true);
  await home;
  void load('garage.js');
  expect(asked.at(-1)).toBe('garage.js');
});
