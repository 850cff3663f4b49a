import { useNavigation } from '@react-navigation/native';
import type { BillerRecord } from '@/api/types/payments';
import { paymentHistoryApi, useAppDispatch } from '@/store';
import { useLastTap } from '@/ui/useLastTap';

/** Opens the user's accounts at a biller, or the form for a first one. */
export function useBillerChoice(categoryName: string) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return useLastTap(
    (biller: BillerRecord) => dispatch(paymentHistoryApi(biller.id)),
    (reply, biller) => {
      const accounts = reply?.status === 200 ? reply.data.data?.accountPaymentHistoryList : undefined;
      navigation.navigate(accounts?.length ? 'PaymentHistory' : 'PolicyDetailUser', {
        customerParameters: biller.customerParameters,
        insurerName: biller.name,
        plan: biller.plans,
        billerId: biller,
        insurance: categoryName === 'Insurance',
        catNameWE: categoryName,
      });
    },
  );
}
