import { useState } from 'react';
import type { Id } from '@/api/types/common';
import type { DueBill } from '@/api/types/payments';
import { daysLeft } from '@/common/rules/bills';
import { NewpaymentModal } from './NewpaymentModal';

/**
 * The pay sheet of a screen with due bills, which the caller draws: `open` shows a bill of the list. A reload may change
 * its amount, and one that is paid is gone, with its sheet.
 */
export function useBillSheet(bills: DueBill[]) {
  const [pickedId, setPickedId] = useState<Id>();
  const bill = bills.find(({ upcomingPaymentsId }) => pickedId !== undefined && upcomingPaymentsId === pickedId);
  const sheet = bill && (
    <NewpaymentModal
      isModalVisible
      setModalVisible={() => setPickedId(undefined)}
      title={bill.heading}
      subTitle={bill.subHeading}
      url={bill.billerLogoUrl}
      amount={bill.amount}
      transactionId={bill.upcomingPaymentsId}
      additionalInfo={bill.additionalInfo}
      dueDate={daysLeft(bill)}
      paymentFrequency={bill.paymentFrequency}
    />
  );
  return { open: (picked: DueBill) => setPickedId(picked.upcomingPaymentsId), sheet };
}
