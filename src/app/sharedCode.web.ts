/**
 * What two lazily loaded files have in common stands in a third, which the first screen does not need.
 * The build names it in the page, and here it comes with the first file that is loaded lazily.
 */
const loader = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;

if (shared) {
  const load = loader.__loadBundleAsync;
  loader.__loadBundleAsync = async (path) => {
    await Promise.all([load(shared), load(path)]);
  };
}

export {};
