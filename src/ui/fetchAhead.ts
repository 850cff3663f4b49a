type Fetch = () => Promise<unknown>;

/** The files of the parts that the screens so far may draw of other features. */
export const partFetches: Fetch[] = [];

/** Loads files before they are needed, one after the other. A file that fails is loaded again when it is drawn. */
export async function fetchAhead(fetches: Fetch[]) {
  for (const fetch of fetches) await fetch().catch(() => undefined);
}
