import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { noPolicyAdded } from '@/assets/motorClub/pictures';
import { sameId } from '@/common/ids';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import type { ReachableParamList } from '@/navigation/routes';
import { showTryAgain } from '@/store';
import { initiateMotorPolicyAddEditAction } from '@/store/actions';
import { useAddedVehicles } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { PageFoot } from '@/ui/PageFoot';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { MotorClubHeader } from '../../club/MotorClubHeader';
import { NoPolicyVehicle } from '../NoPolicyVehicle';

/** For a vehicle without a policy: the start of typing one in. */
export function AddEditMotorPolicyHome() {
  const { params } = useRoute<RouteProp<ReachableParamList, 'MotorPolicyAddHome'>>();
  return <PolicyStart vehicleId={params?.vehicleId} />;
}

/** Also shown in place of a form that has no vehicle. */
export function PolicyStart({ vehicleId }: { vehicleId?: Id }) {
  const navigation = useNavigation();
  // A link may open this page before the vehicles are loaded.
  const { vehicles } = useAddedVehicles();

  // A link may have led here, with nothing beneath.
  useBackPress(() => {
    leaveScreen();
    return true;
  });

  const start = () => {
    if (!initiateMotorPolicyAddEditAction('fresh', vehicleId)) return showTryAgain();
    navigation.navigate('MotorPolicyInsurerScreen');
  };

  if (vehicles && !vehicles.some(({ id }) => !vehicleId || sameId(id, vehicleId))) {
    return (
      <View style={styles.page}>
        <MotorClubHeader />
        <NoPolicyVehicle toOthers={vehicles.length ? () => navigation.navigate('MotorHome') : undefined} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <MotorClubHeader />
      <View style={styles.content}>
        <SvgImage source={{ uri: noPolicyAdded }} style={styles.picture} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
            No policy added
          </TextComponent>
          <TextComponent variant="DMSansMedium16" style={styles.text}>
            You're missing out on tracking this member's insurance details.
          </TextComponent>
        </View>
      </View>
      <PageFoot>
        <BlueShadowButton title="Add manually" onPress={start} />
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  picture: { width: 240, height: 180 },
  texts: { gap: 8 },
  title: { color: '#010918', textAlign: 'center' },
  text: { color: '#374257', textAlign: 'center' },
});
