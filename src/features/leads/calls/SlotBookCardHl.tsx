import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { LeadBookings, LeadCategoryCall } from '@/api/types/leads';
import { CallSchedule } from '@/assets/portfolio/pictures';
import { callTime } from '@/common/rules/dates';
import { action, getLeadBannerApi, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DotCarousel } from '@/ui/DotCarousel';
import { calendar } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';

export type SlotBookCardHlProps = {
  navigation: ReturnType<typeof useNavigation>;
  /** On the home a call is moved in a sheet, whose state these are; elsewhere on a screen. */
  fromHome?: boolean;
  setModalVisible?: (isVisible: boolean) => void;
  isModalVisible?: boolean;
};

type Card = LeadCategoryCall & { type: string };

/** They only say which categories are taken. */
const hidden = ['duplicateBannerCategoryList', 'noShowRescheduleCategoryList'];

/** In the order of the reply. */
const cardsOf = (bookings: LeadBookings | null): Card[] =>
  Object.entries(bookings ?? {})
    .filter(([type, calls]) => Array.isArray(calls) && !hidden.includes(type))
    .flatMap(([type, calls]: [string, LeadCategoryCall[]]) => calls.map((call) => ({ ...call, type })));

/** The calls with an adviser that are booked or were missed. */
export function SlotBookCardHl({ fromHome, setModalVisible }: SlotBookCardHlProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { data } = useFetched('getLeadBanner', { load: getLeadBannerApi, anew: 'opening' });
  const cards = cardsOf(data);
  if (cards.length === 0) return null;

  const move = ({ category, leadId }: Card) => {
    if (leadId === undefined) return;
    dispatch(action.hotLeadAction.changeCategory(category));
    dispatch(action.hotLeadAction.stateChange({ leadResponse: { leadId } }));
    if (fromHome) setModalVisible?.(true);
    else navigation.navigate('GetSlotsNewBooking', { leadId, category, reSchedule: true });
  };

  return (
    <View style={fromHome ? styles.onHome : styles.onTab}>
      <DotCarousel
        data={cards}
        slideWidth={SIZES.width - 20}
        inset={12}
        renderItem={(card) => (
          <View style={[styles.card, fromHome && styles.cardOnHome]}>
            <SvgImage source={{ uri: CallSchedule() }} style={styles.picture} />
            {card.type === 'bookedSlotList' && <BookedCall call={card} />}
            {card.type === 'rescheduleCategoryList' && <MissedCall onMove={() => move(card)} />}
          </View>
        )}
      />
    </View>
  );
}

function BookedCall({ call }: { call: LeadCategoryCall }) {
  const time = callTime(call.callStartDateTime);
  return (
    <View style={styles.booked}>
      <SectionHead>
        <TextComponent variant="DMSansSemiBold12" style={styles.blue}>
          Slot booked
        </TextComponent>
      </SectionHead>
      {!!time && (
        <View style={styles.time}>
          <SvgImage source={{ uri: calendar(ink.muted) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold12" style={[styles.dark, styles.timeText]}>
            {time.replace(/ (?=[ap]m$)/, '\u00A0')}
          </TextComponent>
        </View>
      )}
      <View style={styles.pill}>
        <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={styles.dark}>
          {call.category}
        </TextComponent>
      </View>
    </View>
  );
}

const MissedCall = ({ onMove }: { onMove: () => void }) => (
  <View style={styles.missed}>
    <TextComponent variant="DMSansBold14" style={styles.dark}>
      We missed you
    </TextComponent>
    <TextComponent variant="DMSansRegular12" numberOfLines={2} style={styles.pale}>
      We would love to talk to you and hear your query...
    </TextComponent>
    <Touchable hitSlop={6} onPress={onMove} style={styles.button}>
      <TextComponent variant="DMSansSemiBold12" style={styles.buttonText}>
        Reschedule call
      </TextComponent>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  onHome: { marginBottom: 16 },
  onTab: { marginTop: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: SIZES.width - 24,
    height: 118,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.30)',
  },
  cardOnHome: { backgroundColor: 'rgba(244, 247, 255, 1)' },
  picture: { width: 64, height: 64 },
  booked: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: '#FFF',
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The narrowest phones need a second line, for the whole time of day.
  timeText: { flexShrink: 1 },
  icon: { width: 16, height: 16 },
  pill: { paddingVertical: 2, paddingHorizontal: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  blue: { color: ink.brand },
  dark: { color: ink.text },
  pale: { color: '#9C9EA3' },
  missed: { flex: 1, gap: 6 },
  button: {
    alignSelf: 'flex-start',
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: ink.brand,
  },
  buttonText: { color: ink.onDark },
});
