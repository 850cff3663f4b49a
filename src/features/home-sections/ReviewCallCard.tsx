import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ornamentMiddle } from '@/assets/common/pictures';
import { callConfirmedPicture, missedCallPicture, noScheduleCallXml } from '@/assets/home/sections';
import { callTime } from '@/common/rules/dates';
import { callTrackEvent } from '@/platform/analytics';
import type { RootState } from '@/store';
import { COLORS_NEW, SIZES } from '@/theme/theme';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { BaseCard } from '@/ui/cards/BaseCard';
import { calendar } from '@/ui/icons/line';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

const { black, blue, gray, green } = COLORS_NEW;

type ReviewCallCardProps = { review: NonNullable<RootState['getPortFolioReviewDetails']['data']> };

/** The call with an expert: to be booked, booked, or missed. */
export function ReviewCallCard({ review }: ReviewCallCardProps) {
  const navigation = useNavigation();
  const { rescheduleCall, scheduledCallDetails } = review;
  const book = (event: string) => {
    navigation.navigate('InsuranceNavigator', { screen: 'ScheduleCallScreen' });
    callTrackEvent(event, { FPR_FB: true });
  };

  return (
    <BaseCard variant="MEMBER_CARD_NEW" width="100%" hasSvg style={styles.card}>
      {rescheduleCall === false && scheduledCallDetails === null && (
        <View style={styles.row}>
          <SvgImage source={{ uri: noScheduleCallXml }} style={styles.offer} />
          <View style={styles.column}>
            <TextComponent variant="PoppinBold12" style={{ color: black[2] }}>
              <TextComponent variant="PoppinBold12" style={{ color: green[2] }}>
                FREE
              </TextComponent>
              {' insurance\npolicy review'}
            </TextComponent>
            <SecondaryButton
              title="Schedule call"
              variant="filled"
              isSpaced
              onPress={() => book('FPR_scheduled_intent_HP')}
            />
          </View>
        </View>
      )}
      {!!scheduledCallDetails && (
        <View style={styles.row}>
          <SvgImage source={{ uri: callConfirmedPicture }} style={styles.booked} />
          <View style={[styles.column, styles.centred]}>
            <TextComponent variant="PoppinBold12" style={[styles.text, { color: black[2] }]}>
              Your call with Vantiro Product Expert is confirmed
            </TextComponent>
            <Outcome text="Call confirmed" color={green[2]} />
            <View style={styles.time}>
              <SvgImage source={{ uri: calendar(black[3]) }} style={styles.timeIcon} />
              <TextComponent variant="PoppinSemiBold12" style={[styles.timeText, { color: black[3] }]}>
                {callTime(scheduledCallDetails.callStartDateTime)}
              </TextComponent>
            </View>
          </View>
        </View>
      )}
      {rescheduleCall === true && (
        <View style={styles.row}>
          <SvgImage source={{ uri: missedCallPicture }} style={styles.missed} />
          <View style={[styles.column, styles.centred]}>
            <TextComponent variant="PoppinBold12" style={[styles.text, { color: black[2] }]}>
              Oh-no! Looks like you missed the call.
            </TextComponent>
            <Outcome text="We missed you" color={blue[6]} />
            <TextComponent variant="PoppinSemiBold12" style={[styles.text, { color: gray[1] }]}>
              We are ready to share our insurance recommendations
            </TextComponent>
            <SecondaryButton
              title="Reschedule call"
              variant="filled"
              isSpaced
              onPress={() => book('FPR_rescheduled_intent_HP')}
            />
          </View>
        </View>
      )}
    </BaseCard>
  );
}

const Outcome = ({ text, color }: { text: string; color: string }) => (
  <SectionHead marks={[ornamentMiddle(color)]} gap={4}>
    <TextComponent variant="PoppinBold12" style={{ color }}>
      {text}
    </TextComponent>
  </SectionHead>
);

const missedWidth = Math.min(80, SIZES.width / 5);

const styles = StyleSheet.create({
  card: { padding: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { flex: 1, gap: 12 },
  centred: { alignItems: 'center' },
  text: { textAlign: 'center' },
  offer: { width: 160, maxWidth: '50%', aspectRatio: 160 / 138 },
  booked: { width: '30%', aspectRatio: 1 },
  missed: { width: missedWidth, height: missedWidth },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  timeIcon: { width: 16, height: 16 },
  timeText: { flexShrink: 1 },
});
