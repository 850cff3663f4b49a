import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScheduleCallBg } from '@/assets/portfolio/pictures';
import { getPortFolioReviewDetailsApi, getSlotBookingsApi } from '@/store';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { type ChosenSlot, SlotPicker } from '@/ui/SlotPicker';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { BookedSlot } from './BookedSlot';
import { bookReview } from './bookReview';

/** The user picks when an adviser calls about the portfolio. A call that is already booked is shown instead. */
export function ScheduleCallScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  useWhiteStatusIcons();

  const slots = useFetched('getSlotBookings', { load: getSlotBookingsApi, anew: 'opening', mayBeNull: true });
  const { data: review, ...calls } = useFetched('getPortFolioReviewDetails', {
    load: getPortFolioReviewDetailsApi,
    anew: 'opening',
    mayBeNull: true,
  });
  // The times of an earlier visit may have passed.
  const slotStatus = slots.data ? slots.reloadStatus : slots.dataStatus;
  // If the booked call comes later, its time takes the place of the free ones.
  const isWaiting = slotStatus.loading || calls.dataStatus.loading || calls.reloadStatus.loading;
  const isMissed = review?.rescheduleCall === true;
  const [chosen, setChosen] = useState<ChosenSlot | null>(null);
  const [isBooking, run] = useBusy();
  // The call that is being booked has a page of its own.
  const booked = isMissed || isBooking ? undefined : review?.scheduledCallDetails;

  /** In the place of this page, also when another one lies above it: a second call would replace the first. */
  const leadOn = () =>
    navigation.dispatch(({ key }) => ({ ...StackActions.replace('ScheduleCallCongratsScreen'), target: key }));

  const book = (slot: ChosenSlot) =>
    run(() => bookReview(slot, isMissed), {
      // Somebody else may have taken that time.
      show: (isBooked) => (isBooked ? leadOn() : void slots.retry()),
    });

  return (
    <View style={styles.screen}>
      <SvgImage source={{ uri: ScheduleCallBg() }} style={styles.ground} />
      <PageHeader color="#FFF" />
      <TextComponent variant="DMSansSemiBold24" role="heading" allowFontScaling={false} style={styles.title}>
        Schedule a call
      </TextComponent>
      <View style={[styles.panel, { paddingBottom: bottom + 16 }]}>
        {booked ? (
          <>
            <View style={styles.booked}>
              <TextComponent variant="DMSansMedium16" style={styles.text}>
                Your call with Vantiro Expert has been scheduled.
              </TextComponent>
              <BookedSlot start={booked.callStartDateTime} />
            </View>
            <ThemeButton
              title="Back to homepage"
              variant="gray"
              onPress={() => navigation.navigate('Dashboard', { screen: 'DashboardHome' })}
            />
          </>
        ) : (
          <>
            {slotStatus.hasError ? (
              <DataFetchingCard dataStatus={slotStatus} retryCall={slots.retry} />
            ) : (
              <ScrollView contentContainerStyle={styles.slots}>
                <SlotPicker
                  days={isWaiting ? null : (slots.data?.allSlots ?? [])}
                  chosen={chosen}
                  onChoose={setChosen}
                />
              </ScrollView>
            )}
            <ThemeButton
              title="Confirm schedule a call"
              variant="black"
              disabled={!chosen}
              loading={isBooking}
              onPress={() => chosen && book(chosen)}
            />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#0D0D2C' },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 320 },
  // At the left of the picture.
  title: { width: 140, marginTop: 16, marginBottom: 24, marginLeft: 16, color: '#40E4F3' },
  panel: {
    flex: 1,
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFF',
  },
  slots: { paddingBottom: 16 },
  booked: { flex: 1, gap: 12 },
  text: { textAlign: 'center', color: '#374257' },
});
