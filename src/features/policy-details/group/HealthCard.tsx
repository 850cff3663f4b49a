import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { GroupPolicyRecord, HealthCard as HealthCardRecord } from '@/api/types/policies';
import { copy as copyIcon, numberCard, receiver } from '@/assets/icons';
import { cutText } from '@/common/rules/texts';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { dial } from '@/ui/dial';
import { calendar, download, user } from '@/ui/icons/line';
import { Logo } from '@/ui/Logo';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCopyHint } from '@/ui/useCopyHint';
import { dateText } from './rules';

const logVisit = (what: 'downloaded' | 'helpline_intent') =>
  callTrackEvent('Corporate_policy_health_card_visited', { [`Health_card_${what}`]: true });

/** The dates between which a card is valid. Without an end, only the start is shown. */
function validity({ startDate, endDate }: Partial<GroupPolicyRecord>) {
  const start = dateText(startDate, 'DD MMM YYYY');
  return endDate ? `Validity : ${start} to ${dateText(endDate, 'DD MMM YYYY')}` : `Valid From : ${start}`;
}

interface HealthCardProps {
  card: HealthCardRecord;
  policy: Partial<GroupPolicyRecord>;
  isFirst: boolean;
}

/** The facts that a hospital asks for, and the insurer's telephone number. */
export function HealthCard({ card, policy, isFirst }: HealthCardProps) {
  const navigation = useNavigation();
  const { copy, hint } = useCopyHint();
  const { insuredName, age, cardNumber, certificateNumber, cardLink } = card;
  const { insurerLogo, insurerName, insurerHelplineNumber: helpline } = policy;
  const numbers = { card: `Card number: ${cardNumber}`, certificate: `Certificate No. : ${certificateNumber}` };

  const open = () => {
    navigation.navigate('PdfViewer', { source: { uri: cardLink }, fileName: cardNumber });
    logVisit('downloaded');
  };
  const call = (number: string) => {
    void dial(number);
    logVisit('helpline_intent');
  };

  return (
    <View style={[styles.section, !isFirst && styles.ruled]}>
      <TextComponent variant="DMSansSemiBold16_4" role="heading" style={styles.dark}>
        {`${insuredName}’s Health card`}
      </TextComponent>
      <View style={styles.line}>
        <TextComponent variant="DMSansMedium14" style={styles.grey}>
          {cardNumber ? numbers.card : numbers.certificate}
        </TextComponent>
        <Touchable
          aria-label="Copy the number"
          hitSlop={12}
          onPress={() => copy(cardNumber || certificateNumber || '')}
        >
          <SvgImage source={{ uri: copyIcon(ink.brand) }} style={styles.icon} />
        </Touchable>
      </View>

      <View style={styles.card}>
        <View style={styles.header}>
          <Logo uri={insurerLogo} missing="No logo" />
          <TextComponent variant="DMSansSemiBold14_2" style={[styles.dark, styles.grow]}>
            {cutText(insurerName, 70)}
          </TextComponent>
          {cardLink && (
            <Touchable aria-label={`Open the card of ${insuredName}`} hitSlop={12} onPress={open}>
              <SvgImage source={{ uri: download(ink.brand) }} style={styles.icon} />
            </Touchable>
          )}
        </View>
        <View style={styles.facts}>
          <Fact icon={user} text={`${insuredName} (${age})`} />
          <Fact icon={numberCard} text={certificateNumber ? numbers.certificate : numbers.card} />
          <Fact icon={calendar} text={validity(policy)} />
        </View>
        <View style={styles.help}>
          <TextComponent variant="DMSansMedium14" style={styles.grey}>
            Insurer Helpline
          </TextComponent>
          <Touchable
            aria-label={`Call the insurer${helpline ? `, ${helpline}` : ''}`}
            disabled={!helpline}
            hitSlop={4}
            onPress={() => helpline && call(helpline)}
            style={[styles.call, !helpline && styles.faded]}
          >
            <SvgImage source={{ uri: receiver(ink.onDark) }} style={styles.icon} />
            <TextComponent variant="DMSansSemiBold12" style={styles.onBlue}>
              {helpline || 'N/A'}
            </TextComponent>
          </Touchable>
        </View>
      </View>
      {hint}
    </View>
  );
}

const Fact = ({ icon, text }: { icon: (color: string) => string; text: string }) => (
  <View style={styles.line}>
    <SvgImage source={{ uri: icon(ink.muted) }} style={styles.icon} />
    <TextComponent variant="DMSansMedium14" style={[styles.dark, styles.grow]}>
      {text}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, paddingVertical: 16, paddingHorizontal: 12 },
  ruled: { borderTopWidth: 4, borderTopColor: '#EBF0FF' },
  dark: { color: ink.text },
  grey: { color: ink.muted },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 18, height: 18 },
  card: {
    marginTop: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.08)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  grow: { flex: 1 },
  facts: { gap: 12, paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: ink.line },
  help: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 12 },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: ink.brand,
  },
  faded: { opacity: 0.5 },
  onBlue: { color: ink.onDark },
});
