import { useNavigation } from '@react-navigation/native';
import type { TopFeatureKey } from '@/features/home';
import { useAppSelector } from '@/store';
import { layoutEntry } from '../layoutEntry';

/** Features that the server can lock, under the names that it has for their locks. */
const locks = {
  know_your_policy: 'know_your_policy',
  family: 'kinvara',
  family_share: 'access_key',
  risk: 'risk',
  cards: 'cards',
} satisfies Partial<Record<TopFeatureKey, string>>;

export type LockableFeature = keyof typeof locks;

type MotorTarget = 'MotorHome' | 'VehicleHome' | 'FastagDetails' | 'ChallanHome' | 'PucHome';

/** How every tile of the explore area opens its feature. `explain` shows why a feature is locked. */
export function useFeatures(explain: (feature: LockableFeature) => void) {
  const navigation = useNavigation();
  const model = useAppSelector(({ homeState }) => homeState.dashboardData);
  const motorClub = useAppSelector(layoutEntry('motor_club'))?.contents;
  const isLocked = (feature: LockableFeature) => Boolean(model?.lockedFeatures?.includes(locks[feature]));

  const ways: Record<LockableFeature, () => void> = {
    cards: () =>
      model?.cards?.count
        ? navigation.navigate('CreditCard', { screen: 'CardListHome' })
        : navigation.navigate('CreditCard', { screen: 'AddCreditCard', params: { initialInsuranceType: undefined } }),
    know_your_policy: () => navigation.navigate('InsuranceNavigator', { screen: 'KnowYourPolicy' }),
    family: () => navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } }),
    family_share: () =>
      navigation.navigate('AccessKey', {
        screen: model?.accessKey?.totalSharedPolicyCount ? 'LandingPageAccessKey' : 'AddMembers',
      }),
    risk: () => navigation.navigate(model?.calculator ? 'NivoraReportOnboard' : 'NivoraScreen', { fromOB: true }),
  };

  return {
    isLocked,
    open: (feature: LockableFeature) => (isLocked(feature) ? explain(feature) : ways[feature]()),
    /** Leads to the motor club's introduction first, if the user hasn't seen it yet. */
    openMotor(target: MotorTarget) {
      if (!motorClub?.isMotorClubFeatureAccessed) navigation.navigate('MotorOnboardingHome');
      else if (Number(motorClub.vehicleCount) > 0) navigation.navigate(target);
      else navigation.navigate('MotorAddVehical');
    },
  };
}
