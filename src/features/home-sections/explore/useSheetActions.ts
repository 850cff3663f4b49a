import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { showTryAgain } from '@/store';
import { OnShare } from '@/store/actions';
import { useGetLICBillerDataHook } from '@/store/hooks';
import { useBusy } from '@/ui/useBusy';

type BillerStatus = ReturnType<typeof useGetLICBillerDataHook>[0];

/** What the sheet's tiles load before they lead on. It goes on when the sheet has closed. */
export function useSheetActions() {
  const navigation = useNavigation();
  const [lic, loadLic] = useGetLICBillerDataHook();
  const [, run] = useBusy();
  const [isSharing, setIsSharing] = useState(false);

  const openLic = ({ data: biller, paymentHistory }: BillerStatus) => {
    if (!biller) return showTryAgain();
    const { customerParameters, name, plans, categoryName } = biller;
    const params = {
      customerParameters,
      insurerName: name,
      plan: plans,
      billerId: biller,
      insurance: true,
      catNameWE: categoryName,
    };
    navigation.navigate('BharatBillPayNavigator', {
      screen: paymentHistory ? 'PaymentHistory' : 'PolicyDetailUser',
      params,
    });
  };

  // An account may have been added since the last look.
  const renewLic = () => (lic.paymentHistory ? openLic(lic) : void run(loadLic, { lead: openLic }));

  return {
    renewLic: { press: renewLic, isBusy: lic.loading },
    referFriend: {
      press: () => void OnShare({ setReferFreindDataStatus: ({ loading }) => setIsSharing(loading) }),
      isBusy: isSharing,
    },
  };
}
