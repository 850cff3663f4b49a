import type { FamilyMemberForm } from '@/api/types/familyMembers';
import { memberIdOf } from '@/common/members';
import { sameSession } from '@/common/session';
import { addOrUpdateFamily, showTryAgain, store } from '@/store';

/** Adds or changes a member. It gives the saved record, or nothing after a failure, which it has told. */
export async function saveMember(member: FamilyMemberForm) {
  const isCurrent = sameSession();
  const reply = await store.dispatch(addOrUpdateFamily(member));
  if (!isCurrent() || (reply && reply.status !== 200)) return undefined;
  const saved = reply?.data.data;
  if (saved && memberIdOf(saved) !== false) return saved;
  showTryAgain();
  return undefined;
}
