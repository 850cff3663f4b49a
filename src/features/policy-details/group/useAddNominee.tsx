import { useState } from 'react';
import type { GroupPolicyRecord } from '@/api/types/policies';
import { DashBoardModal, SaveNomineeModal } from '@/features/family';
import { useAppSelector } from '@/store';

/** Asks for the nominee of a policy. A user without family members adds one first. The caller draws `sheet`. */
export function useAddNominee({ policyId }: Partial<GroupPolicyRecord>) {
  // Before the family is loaded, the picker opens, which loads it.
  const isAlone = useAppSelector(({ familyData: { data } }) => data !== null && !data.familyMemberList?.length);
  const [open, setOpen] = useState<'nominee' | 'member'>();
  const close = () => setOpen(undefined);
  const policy = policyId === undefined ? undefined : { policyId };

  const sheet = (
    <>
      {open === 'nominee' && policy && <SaveNomineeModal toggleModal={close} filteredObjects={policy} />}
      {open === 'member' && (
        <DashBoardModal modalVisible toggleModal={close} isPaymentMember nominee filteredObjects={policy} />
      )}
    </>
  );
  return { addNominee: () => setOpen(isAlone ? 'member' : 'nominee'), sheet };
}
