import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Id } from '@/api/types/common';
import type { BillerRecord } from '@/api/types/payments';
import { latest, sameSession } from '@/common/session';
import { paymentHistoryApi, useAppDispatch } from '@/store';

/**
 * Opens the user's accounts at a biller, or the form for a first one. Of several taps the last one counts, and only while
 * the list is in front: the bill that is then typed in must be paid to whom the screen names.
 */
export function useBillerChoice(categoryName: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [begin] = useState(latest);
  const [busyId, setBusyId] = useState<Id>();

  const choose = async (biller: BillerRecord) => {
    const isLatest = begin();
    const isCurrent = sameSession();
    setBusyId(biller.id);
    const reply = await dispatch(paymentHistoryApi(biller.id));
    if (!isLatest()) return;
    setBusyId(undefined);
    if (!isCurrent() || !navigation.isFocused()) return;
    const accounts = reply?.status === 200 ? reply.data.data?.accountPaymentHistoryList : undefined;
    navigation.navigate(accounts?.length ? 'PaymentHistory' : 'PolicyDetailUser', {
      customerParameters: biller.customerParameters,
      insurerName: biller.name,
      plan: biller.plans,
      billerId: biller,
      insurance: categoryName === 'Insurance',
      catNameWE: categoryName,
    });
  };
  return { choose, busyId };
}
