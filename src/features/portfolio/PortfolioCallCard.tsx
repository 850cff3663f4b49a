import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CallSchedule } from '@/assets/portfolio/pictures';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { BookedSlot } from './call/BookedSlot';

/** Offers a call about the portfolio, or shows the time of the booked call. Only some users are offered one. */
export function PortfolioCallCard() {
  const navigation = useNavigation();
  const review = useAppSelector(({ getPortFolioReviewDetails }) => getPortFolioReviewDetails.data);
  if (review?.clientEligible !== true) return null;

  const { rescheduleCall, scheduledCallDetails } = review;
  const book = (event: string) => {
    navigation.navigate('InsuranceNavigator', { screen: 'ScheduleCallScreen' });
    callTrackEvent(event);
  };

  return (
    <View style={styles.card}>
      <SvgImage source={{ uri: CallSchedule() }} style={styles.picture} />
      <View style={styles.blocks}>
        {rescheduleCall === false && scheduledCallDetails === null && (
          <Invitation
            title="Portfolio review by our expert"
            text="Speak to a Vantiro Advisor now"
            button="Schedule a call"
            onPress={() => book('Portfolio_review_intent')}
          />
        )}
        {scheduledCallDetails && <BookedSlot start={scheduledCallDetails.callStartDateTime} />}
        {rescheduleCall && (
          <Invitation
            title="We missed you!"
            text="We would love to talk to you and hear your query..."
            button="Reschedule call"
            onPress={() => book('Portfolio_review_reschedule_intent')}
          />
        )}
      </View>
    </View>
  );
}

interface InvitationProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

const Invitation = ({ title, text, button, onPress }: InvitationProps) => (
  <View style={styles.invitation}>
    <TextComponent variant="DMSansBold14" style={styles.blue}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansRegular12" style={styles.text}>
      {text}
    </TextComponent>
    <View style={styles.button}>
      <ThemeButton
        title={button}
        variant="blue-new"
        size="m"
        hasChevron
        btnStyleProps={styles.round}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  picture: { width: 64, height: 64 },
  blocks: { flex: 1, gap: 12 },
  invitation: { gap: 4 },
  blue: { color: ink.brand },
  text: { color: ink.muted },
  button: { alignSelf: 'flex-start', marginTop: 4 },
  round: { borderRadius: 8 },
});
