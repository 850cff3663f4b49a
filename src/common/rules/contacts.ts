/** The primary contact first, then the others in their order. If none is marked as primary, the first one counts. */
export const primaryFirst = <Contact extends { primaryContact?: boolean }>(contacts: Contact[] | null | undefined) =>
  (contacts ?? []).toSorted((one, other) => Number(other.primaryContact ?? 0) - Number(one.primaryContact ?? 0));
