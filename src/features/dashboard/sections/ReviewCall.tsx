/*
 * Turns one portfolio review into a card of fixed height, with a picture behind and a strip of
 * text or buttons along the bottom. Two fields decide what shows: whether the call has to be
 * rescheduled, and the details of the scheduled call. The strips for scheduling and rescheduling
 * both lead through book to the same screen and differ in the event they send. The component keeps
 * no state of its own, so the card changes when its review prop does.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { PortfolioReview } from '@/api/types/leads';
import { divider } from '@/assets/common/pictures';
import { MainSvgHomePage, Rescheduled, SlotBooked } from '@/assets/dashboard/pictures';
import { headset } from '@/assets/icons';
import { callTime } from '@/common/rules/dates';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { calendar } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** The call in which an adviser goes through the user's portfolio: to be booked, booked, or missed. */
export function ReviewCall({ review: { rescheduleCall, scheduledCallDetails: call } }: { review: PortfolioReview }) {
  const navigation = useNavigation();
  // Both tests are strict, so undefined in either field doesn't count as open, and the offer to
  // schedule stays hidden. With false and null the offer shows. With false and call details, the
  // strip with the confirmed time shows instead.
  const isOpen = rescheduleCall === false && call === null;
  // The event name comes from the button, since the screen is the same for a first booking and for
  // a new one. Without it the two intents couldn't be told apart in the analytics.
  const book = (event: string) => {
    navigation.navigate('InsuranceNavigator', { screen: 'ScheduleCallScreen' });
    callTrackEvent(event);
  };

  // The conditions of the three strips exclude each other: the first needs rescheduleCall to be
  // false and no call, the second a call and a value other than true, the third exactly true. Keep
  // it so when adding a state, because the strips are placed absolutely at the same spot and would
  // cover one another. The picture comes first in the tree, so the strips are painted over it.
  return (
    <View style={styles.card}>
      <SvgImage
        source={{ uri: isOpen ? MainSvgHomePage() : call ? SlotBooked() : Rescheduled() }}
        style={styles.picture}
      />
      {isOpen && (
        <View style={[styles.strip, styles.light]}>
          <View style={styles.offer}>
            <View style={styles.line}>
              <SvgImage source={{ uri: headset(ink.brand) }} style={styles.icon} />
              <TextComponent variant="DMSansExtraBold10" style={styles.offerText}>
                Talk to a Vantiro Expert now
              </TextComponent>
            </View>
            <SvgImage source={{ uri: divider() }} style={styles.divider} />
          </View>
          <View>
            <ThemeButton
              title="Schedule call"
              size="m"
              variant="black"
              onPress={() => book('Portfolio_review_intent')}
            />
          </View>
        </View>
      )}
      {/* After a missed call, this covers the time that was booked. */}
      {call && rescheduleCall !== true && (
        <View style={[styles.strip, styles.booked]}>
          <SectionHead color="#B7C9FF" gap={6}>
            <TextComponent variant="DMSansBold10" style={styles.confirmed}>
              Call confirmed
            </TextComponent>
          </SectionHead>
          <View style={styles.line}>
            <SvgImage source={{ uri: calendar(ink.onDark) }} style={styles.icon} />
            <TextComponent variant="DMSansBold14" style={styles.white}>
              {callTime(call.callStartDateTime)}
            </TextComponent>
          </View>
        </View>
      )}
      {rescheduleCall === true && (
        <View style={styles.strip}>
          <View style={styles.missed}>
            <TextComponent variant="DMSansBold12" style={styles.white}>
              We missed you!
            </TextComponent>
            <TextComponent variant="DMSansBold10" style={styles.confirmed}>
              We are ready to share our insurance recommendations
            </TextComponent>
          </View>
          <View>
            <ThemeButton title="Reschedule call" size="m" onPress={() => book('Portfolio_review_reschedule_intent')} />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The picture is 206 high and starts 13 above the card, so 206 - 13 - 180 leaves another 13 below
 * it. The card's hidden overflow cuts off both edges, so a change to one of these heights needs
 * the others checked.
 */
const styles = StyleSheet.create({
  card: { height: 180, marginHorizontal: 16, borderRadius: 16, overflow: 'hidden', backgroundColor: '#1136A6' },
  picture: { position: 'absolute', top: -13, left: 0, right: 0, height: 206 },
  strip: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#02092A',
  },
  light: { backgroundColor: '#F4F8FF' },
  offer: { flexShrink: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14 },
  offerText: { flexShrink: 1, color: ink.muted },
  divider: { width: 148, maxWidth: '100%', height: 6 },
  booked: { flexDirection: 'column', justifyContent: 'center', gap: 4 },
  confirmed: { color: '#B7C9FF' },
  missed: { flex: 1, gap: 2 },
  white: { color: ink.onDark },
});
