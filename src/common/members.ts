export type MemberId = string | number | null | undefined;

/** The member id of the user's own records is missing, null, 0 or an empty text. */
export const isUser = (id: MemberId) => id === undefined || id === null || id === '' || Number(id) === 0;

/** Whether two ids name the same person; the server sends them as numbers and as texts. */
export const sameMember = (a: MemberId, b: MemberId) => (isUser(a) ? isUser(b) : !isUser(b) && String(a) === String(b));

/** The member's id in the reply to a save. A missing id means a failure, not the user. */
export function memberIdOf(saved: { familyMemberId?: MemberId; fkFamilyMemberId?: MemberId }) {
  const id = [saved.familyMemberId, saved.fkFamilyMemberId].find((each) => !isUser(each));
  return id ?? false;
}
