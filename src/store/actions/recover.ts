/**
 * For a call that changes something. After a failure the server may have made the change, and only its answer was lost.
 * So `look` loads the server's data, and gives something if the change was made. Otherwise the failure is thrown again.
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
