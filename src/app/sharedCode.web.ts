/**
 * What two lazily loaded files have in common stands in a third, which the first screen does not need.
 * The build names it in the page, and here it comes with the first file that is loaded lazily.
 */
const loader = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;

if (shared) {
  const load = loader.__loadBundleAsync;
  let isHere = false;
  loader.__loadBundleAsync = async (path) => {
    if (!isHere) {
      // Both travel at once, but one that ran before the code it needs would stay broken until the next start.
      document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path }));
      await load(shared);
      isHere = true;
    }
    await load(path);
  };
}

export {};
