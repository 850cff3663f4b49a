/**
 * Code that several late parts need has files of its own, so most parts need several files. The page lists them for
 * each part. They load at the same time, in any order: they only define modules, which run once all are there.
 */
const loader = globalThis as unknown as { __loadBundleAsync: (file: string) => Promise<void> };
const table = document.querySelector('#late-files')?.textContent;

if (table) {
  const { files, needs } = JSON.parse(table) as { files: string[]; needs: Record<string, number[]> };
  const load = loader.__loadBundleAsync;
  loader.__loadBundleAsync = async (part) => {
    await Promise.all(needs[part]!.map((at) => load(files[at]!)));
  };
}

export {};
