import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { adviserPair } from '@/assets/leads/pictures';
import { getLeadSlotBookingsApi } from '@/store';
import { bookLeadCall } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { shieldCheck } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { type ChosenSlot, SlotPicker } from '@/ui/SlotPicker';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useFetched } from '@/ui/useFetched';

interface SlotBookingProps {
  leadId: Id | undefined;
  /** The advisers for vehicles have times of their own. */
  forMotor: boolean;
  /** A call that was missed is moved. */
  reSchedule: boolean;
  buttonTitle: string;
  /** In a sheet, which is a white card already. */
  isBare?: boolean;
  /** Once a call is booked, though the user may have gone on. */
  onBooked?: (slot: ChosenSlot) => void;
  /** Takes the times away: a second call would replace the first. */
  onDone: () => void;
  openNext?: () => void;
}

/** The user picks when an adviser calls about a lead. */
export function SlotBooking({
  leadId,
  forMotor,
  reSchedule,
  buttonTitle,
  isBare,
  onBooked,
  onDone,
  openNext,
}: SlotBookingProps) {
  const { data, dataStatus, reloadStatus, retry } = useFetched(
    'getLeadSlotBookings',
    { load: getLeadSlotBookingsApi, anew: 'opening', mayBeNull: true },
    forMotor,
  );
  // The times of an earlier visit may have passed.
  const status = data ? reloadStatus : dataStatus;
  const [chosen, setChosen] = useState<ChosenSlot | null>(null);
  const [isBooking, run] = useBusy();

  const book = async (slot: ChosenSlot) => {
    const isBooked = await bookLeadCall({ ...slot, leadId: leadId ?? null }, reSchedule);
    if (isBooked) onBooked?.(slot);
    return isBooked;
  };
  const schedule = (slot: ChosenSlot) =>
    run(() => book(slot), {
      // Somebody else may have taken that time: the days come anew.
      show: (isBooked) => (isBooked ? onDone() : void retry()),
      lead: (isBooked) => isBooked && openNext?.(),
    });

  if (status.loading || status.hasError) {
    return (
      <View style={[styles.wait, !isBare && styles.card]}>
        <DataFetchingCard dataStatus={status} retryCall={retry} />
      </View>
    );
  }
  const button = (
    <BlueShadowButton
      variant="BLUE_BUTTON2"
      title={buttonTitle}
      disabled={!chosen}
      loading={isBooking}
      onPress={() => chosen && schedule(chosen)}
    />
  );
  return (
    <View style={!isBare && styles.booking}>
      <View style={[styles.panel, !isBare && styles.card]}>
        <View style={styles.banner}>
          <SvgImage source={{ uri: adviserPair }} style={styles.advisers} />
          <TextComponent variant="DMSansSemiBold14" style={styles.bannerText}>
            We will connect you with our IRDAI certified insurance expert
          </TextComponent>
        </View>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          Select preferred date & time
        </TextComponent>
        <SectionHead />
        <View style={styles.slots}>
          <SlotPicker look="lead" days={data?.allSlots ?? []} chosen={chosen} onChoose={setChosen} />
        </View>
        <View style={styles.promise}>
          <SvgImage source={{ uri: shieldCheck('#065534') }} style={styles.shield} />
          <TextComponent variant="DMSansMedium12" style={styles.promiseText}>
            No spam guaranteed.
          </TextComponent>
        </View>
      </View>
      {isBare ? (
        <LinearGradient colors={['#EBEEF5', '#FFFFFF']} style={styles.foot}>
          {button}
        </LinearGradient>
      ) : (
        button
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  booking: { gap: 24 },
  wait: { height: 320, backgroundColor: '#FFF' },
  panel: { gap: 20, overflow: 'hidden', backgroundColor: '#FFF' },
  card: { borderWidth: 1, borderColor: ink.line, borderRadius: 8 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 80, backgroundColor: '#2B54D1' },
  advisers: { width: 80, height: 80 },
  bannerText: { flex: 1, paddingRight: 12, color: ink.onDark },
  title: { color: ink.text, textAlign: 'center' },
  slots: { paddingHorizontal: 8 },
  promise: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    backgroundColor: '#E7F7F0',
  },
  shield: { width: 16, height: 16 },
  promiseText: { color: '#065534' },
  foot: { paddingHorizontal: 12, paddingTop: 24, paddingBottom: 40 },
});
