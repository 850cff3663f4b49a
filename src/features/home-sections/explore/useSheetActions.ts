import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef } from '@/navigation/navigation';
import { showTryAgain } from '@/store';
import { OnShare } from '@/store/actions';
import { useGetLICBillerDataHook } from '@/store/hooks';

type BillerStatus = ReturnType<typeof useGetLICBillerDataHook>[0];

/** What the sheet's tiles load before they lead on. It goes on when the sheet has closed. */
export function useSheetActions() {
  const navigation = useNavigation();
  const [lic, loadLic] = useGetLICBillerDataHook();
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

  const renewLic = async () => {
    if (lic.data) return openLic(lic);
    const openedFrom = navigationRef.getCurrentRoute()?.key;
    const loaded = await loadLic();
    // The user may have gone elsewhere meanwhile.
    if (navigationRef.getCurrentRoute()?.key === openedFrom) openLic(loaded);
  };

  return {
    renewLic: { press: () => void renewLic(), isBusy: lic.loading },
    referFriend: {
      press: () => void OnShare({ setReferFreindDataStatus: ({ loading }) => setIsSharing(loading) }),
      isBusy: isSharing,
    },
  };
}
