import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GmailXml } from '@/assets/common/pictures';
import { car, heart, scooter, umbrella } from '@/assets/icons';
import { COLORS, SIZES } from '@/theme/theme';
import { RoundedButton } from '@/ui/buttons/RoundedButton';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useLeadOn } from '@/ui/useLeadOn';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';

/** The policies of a mailbox are on their way. After ten seconds the home opens. */
export function EmailDetails() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [secondsLeft, setSecondsLeft] = useState(10);
  useWhiteStatusIcons();

  useEffect(() => {
    if (!secondsLeft) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);
  useLeadOn(secondsLeft === 0, () => navigation.navigate('Dashboard', { screen: 'DashboardHome' }));

  return (
    <View style={styles.page}>
      <PageHeader color={COLORS.whiteColor} style={styles.header} />
      <View style={styles.content}>
        <View style={styles.row}>
          {[umbrella, heart, car, scooter].map((icon, index) => (
            <View key={index} style={styles.box}>
              <SvgImage source={{ uri: icon(COLORS.whiteColor) }} style={styles.icon} />
            </View>
          ))}
        </View>
        <View style={styles.track}>
          <View style={styles.progress} />
        </View>
        <TextComponent variant="DMSansBold16" role="heading" style={styles.title}>
          We are fetching your details.
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.text}>
          Hang on! Policy upload in progress. This will take some time.
        </TextComponent>
        <View style={styles.mailbox}>
          <SvgImage source={{ uri: GmailXml }} style={styles.gmail} />
          <TextComponent variant="DMSansBold12" style={styles.mail}>
            Gmail
          </TextComponent>
        </View>
      </View>
      <View style={[styles.buttons, { paddingBottom: bottom + 16 }]}>
        <RoundedButton
          title={`Go to home (${secondsLeft} s)`}
          outBgColor={COLORS.blueColor}
          outerBorderColor={COLORS.blueColor}
        />
        <RoundedButton
          title="Add another account"
          iconSrc={GmailXml}
          outBgColor={COLORS.primaryColor}
          outerBorderColor={COLORS.greyColor}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primaryColor },
  header: { paddingBottom: 24 },
  content: { flex: 1, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8, marginBottom: 24 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    borderRadius: 8,
  },
  icon: { width: 18, height: 18 },
  track: { width: SIZES.width - 32, height: 8, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  progress: { width: '60%', height: 8, borderRadius: 4, backgroundColor: COLORS.whiteColor },
  title: { marginTop: 10, color: COLORS.whiteColor },
  text: { marginTop: 8, color: COLORS.whiteColor },
  mailbox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 60,
    marginTop: 24,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: COLORS.emailButtonBgColor,
  },
  mail: { color: COLORS.whiteColor },
  gmail: { width: 26, height: 26 },
  buttons: { gap: 12, padding: 16 },
});
