import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { callMarkMotorClubAccessedApi } from '@/api';
import { filterFoundVehicles } from '@/common/vehicles';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import type { ReachableParamList } from '@/navigation/routes';
import { callTrackEvent } from '@/platform/analytics';
import { useGetAllMotorDataHook } from '@/store/hooks';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { PageFoot } from '@/ui/PageFoot';
import { PageHeader } from '@/ui/PageHeader';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { MotorCarousel } from './MotorCarousel';

const Arrow = drawing(arrowRight('#FFFFFF'));

/** Shows what the club is for, and leads to where the user's vehicles are. */
export function MotorOnboardingHome() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<ReachableParamList, 'MotorOnboardingHome'>>();
  const [{ data, loading }] = useGetAllMotorDataHook();
  const [activeSlide, setActiveSlide] = useState(0);

  useWhiteStatusIcons();
  useEffect(() => {
    callTrackEvent(`MC_onboarding_page${activeSlide + 1}_page_viewed`);
  }, [activeSlide]);

  const leave = () => {
    if (params?.key === 'onBoard') navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    else leaveScreen();
  };
  useBackPress(() => {
    leave();
    return true;
  });

  const goOn = () => {
    callTrackEvent('MC_onboarding_explore_mc', { Card_number: activeSlide });
    // Nothing depends on the answer. The service client shows a failure.
    callMarkMotorClubAccessedApi().catch(() => undefined);
    const vehicles = data.vehicleDetailsResponse?.vehicleDetailsList;
    const { confirmedNewVehicleList, inReviewVehicleList } = filterFoundVehicles(vehicles);
    const hasFound = Boolean(confirmedNewVehicleList?.length || inReviewVehicleList?.length);
    navigation.dispatch(
      StackActions.replace(!vehicles?.length ? 'MotorAddVehical' : hasFound ? 'VehicalFoundScreen' : 'MotorHome'),
    );
  };

  return (
    <View style={styles.page}>
      <MotorCarousel activeSlide={activeSlide} setActiveSlide={setActiveSlide} />
      <PageHeader color="#FFFFFF" onBack={leave} style={styles.header} />
      <PageFoot>
        <PrimaryButton
          title="Explore motor club"
          type="motor"
          ImageComponent={Arrow}
          disabled={loading}
          onPress={goOn}
        />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  header: { position: 'absolute', top: 0, left: 0 },
});
