/**
 * After a failure the server may have done it all the same, and only its answer was lost. So `look` asks what is there by
 * now, and gives something if it was done; else the failure stays one.
 */
export async function recover<Result, Found>(
  call: Promise<Result>,
  look: (failure: unknown) => Promise<Found | false | undefined>,
) {
  try {
    return await call;
  } catch (failure) {
    const found = await look(failure).catch(() => undefined);
    if (!found) throw failure;
    return found;
  }
}
