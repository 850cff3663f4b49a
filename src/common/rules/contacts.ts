/** The primary contact first, and the others in their order. Where none is marked, the first one is. */
export const primaryFirst = <Contact extends { primaryContact?: boolean }>(contacts: Contact[] | null | undefined) =>
  (contacts ?? []).toSorted((one, other) => Number(other.primaryContact ?? 0) - Number(one.primaryContact ?? 0));
