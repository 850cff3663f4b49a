import { useNavigation } from '@react-navigation/native';
import type { PaymentHistoryScreens } from '@/navigation/params/payment-history';
import { action, type PaidPolicyInfo, type PolicyChange, useAppDispatch, useAppSelector } from '@/store';

type Step = 'SelectInsuranceSum' | 'SelectInsurancePremium' | 'SelectInsurancePolicy' | 'SelectInsuranceVehicle';

/** The last step, a form of what is still missing. */
const lastStep = { screen: 'PostPayment', params: { step: 3, familyMemberId: null } } satisfies {
  screen: 'PostPayment';
  params: PaymentHistoryScreens['PostPayment'];
};

/** What the steps before have told, and the way on: the answer goes to the wizard and into the policy's form. */
export function useStep() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const info = useAppSelector(({ postPaymentInsState }) => postPaymentInsState.catInfo);

  const moveOn = (answer: PaidPolicyInfo, next: Step | 'PostPayment', change?: PolicyChange) => {
    dispatch(action.postPaymentInsAction.setCatInfo({ ...info, ...answer }));
    navigation.navigate('BharatBillPayNavigator', next === 'PostPayment' ? lastStep : { screen: next });
    if (change) dispatch(action.addPolicyAction.savePolicyDetailsChange(change));
  };
  return { kind: info.mainCat, isMotor: info.mainCat === 'Motor', moveOn };
}
