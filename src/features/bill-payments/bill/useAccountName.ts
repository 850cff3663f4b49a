import { useState } from 'react';
import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { turns } from '@/common/turns';
import { leaveScreen } from '@/navigation/navigation';
import { dataFor, editAccountUserApi, paymentHistoryApi, useAppDispatch, useAppSelector } from '@/store';
import { useBusy } from '@/ui/useBusy';

interface Named {
  billerId: Id | undefined;
  accountId: Id | undefined;
  isRenaming: boolean;
}

/** The name that the user gives to an account at a biller. */
export function useAccountName(first = '', { billerId, accountId, isRenaming }: Named) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(first);
  const name = typed.trim();
  const [isSaving, run] = useBusy();
  const accounts = useAppSelector(({ paymentHistory }) => dataFor(paymentHistory, billerId)?.accountPaymentHistoryList);
  const isTaken =
    isRenaming &&
    name !== first &&
    !!accounts?.some((each) => each.accountName === name && !sameId(each.accountId, accountId));

  const rename = async () => {
    const reply = await dispatch(editAccountUserApi({ accountId: accountId!, newAccountName: name }));
    const isSaved = reply?.status === 200;
    if (isSaved && billerId !== undefined) void dispatch(paymentHistoryApi(billerId));
    return isSaved;
  };
  // One save after the other, so that the last name typed is the one that stays.
  const inTurn = turns(`accountName ${accountId!}`);
  const save = () => run(() => inTurn(rename), { lead: (isSaved) => isSaved && leaveScreen() });
  return { typed, name, isTaken, isSaving, change: setTyped, clear: () => setTyped(first), save };
}
