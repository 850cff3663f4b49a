import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mcText1 } from '@/assets/motorClub/pictures';
import { withoutSpaces } from '@/common/rules/registration';
import { useBackPress } from '@/navigation/back';
import { leaveScreen } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { logVisit } from '@/platform/events';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { FormScroll } from '@/ui/FormScroll';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useNoSwipeBack } from '@/ui/useStayWhile';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { MotorClubHeader } from '../club/MotorClubHeader';
import { NightRoad } from '../NightRoad';
import { CleanUIThemeButton } from './CleanUIThemeButton';
import { ContinueAddingModal } from './ContinueAddingModal';
import { useNumberEntry } from './useNumberEntry';

/** Where a vehicle is added by its number. */
export function AddVehical() {
  const dispatch = useAppDispatch();
  const rcNumber = useAppSelector(({ motorAddState }) => motorAddState.rcNumber);
  const { entry, isBusy, submit, isComplete } = useNumberEntry('screen');
  const [isLeaving, setIsLeaving] = useState(false);

  useWhiteStatusIcons();
  useEffect(() => {
    callTrackEvent('MC_add_vehicle_page_viewed');
  }, []);

  // A number left from an earlier visit is deleted. One typed in this visit stays when the user comes back.
  const [hadNumber] = useState(rcNumber !== '');
  useEffect(() => {
    if (hadNumber) dispatch(action.motorAddAction.reset());
  }, [hadNumber, dispatch]);

  const leave = () => {
    if (!isComplete) return leaveScreen();
    setIsLeaving(true);
    callTrackEvent('MC_add_vehicle_cancel_button_page_viewed');
  };
  useNoSwipeBack(isComplete);
  useBackPress(() => {
    leave();
    return true;
  });

  // The question whether to leave closes with the answer to the look-up.
  const lookUp = () => submit(() => setIsLeaving(false));

  const skip = () => {
    setIsLeaving(false);
    leaveScreen();
    callTrackEvent('MC_add_vehicle_initiated', { Vehicle_number: withoutSpaces(rcNumber), Add_status: false });
    logVisit('Vehicle success add modal');
  };

  return (
    <View style={styles.page}>
      <NightRoad />
      <MotorClubHeader
        roundedBack
        onBack={leave}
        titleComponent={
          <TextComponent variant="PoppinBold16" role="heading" style={styles.title}>
            Add Vehicle
          </TextComponent>
        }
      />
      <FormScroll contentContainerStyle={styles.content}>
        <SvgImage source={{ uri: mcText1 }} style={styles.name} />
        <View style={styles.card}>
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.heading}>
            Enter vehicle registration number
          </TextComponent>
          {entry}
          <CleanUIThemeButton title="Get vehicle details" hasRightArrow loading={isBusy} onPress={lookUp} />
        </View>
      </FormScroll>
      <ContinueAddingModal
        open={isLeaving}
        rcNumber={rcNumber}
        addingLoading={isBusy}
        onClose={() => setIsLeaving(false)}
        onContinue={lookUp}
        onSkip={skip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#05061F' },
  title: { color: ink.onDark },
  content: { flexGrow: 1, gap: 24, paddingTop: 132, paddingHorizontal: 16, paddingBottom: 24 },
  name: { width: '100%', aspectRatio: 333 / 84 },
  card: { gap: 16, padding: 16, borderRadius: 20, backgroundColor: '#FFFFFF' },
  heading: { color: ink.text },
});
