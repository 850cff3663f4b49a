/**
 * Late code stands in files by who needs it, so most parts need several. The page lists them, and here they come side by
 * side: they only define modules, and nothing of them runs before all are there.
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
