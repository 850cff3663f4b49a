/** For tests: what a call resolves with. It fits every call, whatever data that gives. */
export const reply = (data: unknown, status = 1) => ({ status: 200, data: { status, message: '', data } }) as never;
