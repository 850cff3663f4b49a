import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { now } from '@/common/clock';
import { callTime } from '@/common/rules/dates';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { type ChosenSlot, convertTo12HourFormat } from '@/ui/SlotPicker';
import { SlotBooking } from './calls/SlotBooking';

export interface LeadGenModalProps {
  isModalVisible: boolean;
  /** Called with false, by every way out. A booking that fails leaves the sheet open, with a message. */
  setModalVisible: (isVisible: boolean) => void;
  navigation: ReturnType<typeof useNavigation>;
  /** Names of products, for the events alone. */
  selectedInsurances?: string[];
  /** The home moves a missed call; risk-analyser books a first one. */
  reScheduleCall?: boolean;
}

const SCREEN = 'HPNivo_SchedulePage';

/** The attribute's value: today at the slot's time, whichever day was booked, with India's offset added. */
const preferredTime = (time: string) =>
  dayjs(`${dayjs(now()).format('YYYY-MM-DD')}T${time}`)
    .add(330, 'minute')
    .toDate();

/** Books a call for the lead in `leadResponse`: open it only when that is set. */
export const LeadGenModal = (props: LeadGenModalProps) => props.isModalVisible && <BookingSheet {...props} />;

function BookingSheet({ setModalVisible, selectedInsurances = [], reScheduleCall }: LeadGenModalProps) {
  const navigation = useNavigation();
  useEffect(() => callTrackEvent('Screen_Visit', { Screen_Name: SCREEN }), []);

  const [leadId] = useState(() => store.getState().hotLeadState.leadResponse?.leadId);

  const close = () => setModalVisible(false);
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );
  const afterBooking = ({ slotDate, slotStartTime, slotEndTime }: ChosenSlot) => {
    if (!isOpen.current || !navigation.isFocused()) {
      appNotification('success', 'Call scheduled', callTime(`${slotDate}T${slotStartTime}`));
    }
    callTrackEvent('Button_Click', {
      Button_Name: 'Book Slot',
      Button_navigation: SCREEN,
      Screen_Name: SCREEN,
      Subselections: `${convertTo12HourFormat(slotStartTime, false)} - ${convertTo12HourFormat(slotEndTime, true)}`,
    });
    callTrackEvent('Nivo_leadgenerated', {
      Coverage_selected_term: selectedInsurances.includes('Life Insurance'),
      Coverage_selected_health: selectedInsurances.includes('Health Insurance'),
      Coverage_selected_home: selectedInsurances.includes('Home Insurance'),
      Coverage_selected_CII: selectedInsurances.includes('Critical Illness Insurance'),
      Coverage_selected_HCI: selectedInsurances.includes('Home Content Insurance'),
      Coverage_selected_motor: selectedInsurances.includes('Motor Insurance'),
      Preferred_timeslot: preferredTime(slotStartTime),
    });
  };

  return (
    <SheetLayer color="rgba(0, 0, 0, 0.3)" onClose={close}>
      <View style={styles.sheet}>
        <View style={styles.title}>
          <SheetTitle hasDisc title="Book a slot" onClose={close} />
        </View>
        <ScrollView showsVerticalScrollIndicator={false}>
          <SlotBooking
            isBare
            leadId={leadId}
            forMotor={false}
            reSchedule={!!reScheduleCall}
            buttonTitle="Book Slot"
            onBooked={afterBooking}
            onDone={close}
            openNext={() => navigation.navigate('HotLeadsNewSuccess', { fromOb: true })}
          />
        </ScrollView>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    height: SIZES.height / 1.16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#FFF',
  },
  title: { padding: 16 },
});
