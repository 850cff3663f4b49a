import { ScrollView, StyleSheet, View } from 'react-native';
import type { DowntimeEntry } from '@/api/types/signIn';
import { now } from '@/common/clock';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { billPaymentOutage, serviceOutage } from '../icons/outage';
import { SheetLayer } from '../SheetLayer';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';

/** Times are the phone's own, to the second; whatever follows the seconds doesn't count. */
const timeOf = (text: string) => new Date(String(text).slice(0, 19)).getTime();

/** Calls one of the two actions: `onDown` when the service is announced as down at this moment, else `onUp`. */
export function handleDowntimeCheck(
  entries: readonly DowntimeEntry[] | null | undefined,
  service: 'bbps' | 'experian',
  onDown: (content: string, service: string) => void,
  onUp: () => void,
) {
  const isDown = (entry: DowntimeEntry) =>
    entry.service === service && timeOf(entry.startTime) <= now() && now() <= timeOf(entry.endTime);
  try {
    const outage = entries?.find((entry) => entry?.startTime && entry.endTime && isDown(entry));
    if (outage) onDown(outage.content, outage.service);
    else onUp();
  } catch {
    // An announcement must never be what stops the user.
  }
}

export type DownTimeProps = {
  modalVisible: boolean;
  /** The service: "bbps", or else the credit score. */
  title?: string;
  content?: string;
  toggleModal?: () => void;
  navigation?: { navigate: (name: 'Dashboard', params: { screen: 'DashboardHome' }) => void };
};

/** Says that a service is out of order, and leads home. */
export function DownTime({ modalVisible, title, content, toggleModal, navigation }: DownTimeProps) {
  if (!modalVisible) return null;
  const isBills = title === 'bbps';
  const goHome = () => {
    toggleModal?.();
    navigation?.navigate('Dashboard', { screen: 'DashboardHome' });
  };
  return (
    <SheetLayer color="#010918b5" onClose={toggleModal}>
      <View style={styles.sheet}>
        <View style={styles.grabBar} />
        <View style={styles.body}>
          <ScrollView style={styles.content}>
            <View style={styles.band}>
              <SvgImage source={{ uri: isBills ? billPaymentOutage : serviceOutage }} style={styles.picture} />
            </View>
            <View style={styles.texts}>
              <TextComponent role="heading" variant="DMSansSemiBold24" style={styles.heading}>
                {isBills ? 'Bill Payments Temporarily Unavailable' : 'Credit Score Service Temporarily Unavailable'}
              </TextComponent>
              <TextComponent variant="DMSansRegular14" style={styles.message}>
                {content ||
                  'Our team is fixing the issue, and this service will be back soon. Thanks for your patience.'}
              </TextComponent>
            </View>
          </ScrollView>
          <Touchable activeOpacity={0.8} onPress={goHome} style={styles.button}>
            <TextComponent variant="DMSansSemiBold14" style={styles.label}>
              Go to homepage
            </TextComponent>
          </Touchable>
        </View>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  // In a low window the texts scroll, so that the button is seen.
  sheet: { flexShrink: 1, width: '100%', minHeight: 200 },
  grabBar: {
    alignSelf: 'center',
    width: 40,
    height: 5,
    marginBottom: 15,
    borderRadius: 2,
    backgroundColor: '#FFF',
  },
  body: {
    justifyContent: 'space-between',
    flexShrink: 1,
    minHeight: SIZES.height / 1.6,
    paddingBottom: 16,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#FFF',
  },
  content: { flexGrow: 0 },
  band: {
    paddingTop: 34,
    backgroundColor: '#E9EFFC',
  },
  picture: { width: '100%', height: 200 },
  texts: { gap: 12, marginTop: 10, marginHorizontal: 16 },
  heading: { textAlign: 'center', color: ink.text },
  message: { marginTop: 12, textAlign: 'center', color: '#6A6D76' },
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZES.width - 32,
    height: 40,
    marginTop: 16,
    marginBottom: 10,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  label: { color: '#FFF' },
});
