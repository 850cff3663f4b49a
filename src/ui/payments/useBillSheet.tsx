import { useState } from 'react';
import type { Id } from '@/api/types/common';
import type { DueBill } from '@/api/types/payments';
import { sameId } from '@/common/ids';
import { billName, daysLeft } from '@/common/rules/bills';
import { useToday } from '../useToday';
import { NewpaymentModal } from './NewpaymentModal';

/**
 * The pay sheet for a screen with due bills. The caller draws `sheet`, and `open` shows a bill in it. After a reload of
 * the list the sheet shows the new amount, or closes if the bill is gone.
 */
export function useBillSheet(bills: DueBill[]) {
  const today = useToday();
  const [pickedId, setPickedId] = useState<Id>();
  const bill = bills.find(({ upcomingPaymentsId }) => sameId(upcomingPaymentsId, pickedId));
  const sheet = bill && (
    <NewpaymentModal
      isModalVisible
      setModalVisible={() => setPickedId(undefined)}
      pays={billName(bill)}
      title={bill.heading}
      subTitle={bill.subHeading}
      url={bill.billerLogoUrl}
      amount={bill.amount}
      transactionId={bill.upcomingPaymentsId}
      additionalInfo={bill.additionalInfo}
      dueDate={daysLeft(bill, today)}
      paymentFrequency={bill.paymentFrequency}
    />
  );
  return { open: (picked: DueBill) => setPickedId(picked.upcomingPaymentsId), sheet };
}
