/*
 * Activates the service as the screen loads, then shows the reference, the validity and the
 * receipt. Until an answer with a reference ID is there, `DataFetchingCard` shows the state of the
 * request and can repeat it. Then `Confirmation` mounts and loads the receipt for that ID. Its
 * main button sends the user either to the introduction of the set-up or, with the contacts
 * skipped, straight to the SOS home, depending on a digit of the client ID.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { saveSosPaymentDetails } from '@/api';
import type { SosActivation } from '@/api/types/sos';
import { sosUnlocked } from '@/assets/sos/pictures';
import { useBackPress } from '@/navigation/back';
import { navigate, openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { store } from '@/store';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { checkCircle, download, share } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useLoad } from '@/ui/useLoad';
import { skipContacts } from './skipContacts';
import { useReceipt } from './useReceipt';

/**
 * Made once for the module. Made during a render, it would be a new component type each time, and
 * React would mount it anew.
 */
const Arrow = drawing(arrowRight(ink.onDark));

/** Half of the users try the service before they name their contacts. */
function segmentOf(clientId: unknown) {
  // The eighth character decides: 'ABC00014' ends in 4 there and gives B, 'ABC00013' gives A. A
  // missing ID, one with fewer than eight characters or one with a letter in that place gives A
  // too.
  const digit = String(clientId ?? '')[7] ?? '';
  return /[02468]/.test(digit) ? 'B' : 'A';
}

/** Activates the emergency service, and confirms it. */
export function CongratulationsScreen() {
  // The token is read from the store inside the callback, so a retry uses the one that is current
  // then.
  const { reply, dataStatus, retry } = useLoad(async () => {
    const answer = await saveSosPaymentDetails({ userToken: store.getState().authState.userDetails?.userToken });
    // An answer without a reference ID is dropped, so it cannot open the confirmation, which needs
    // the ID for the receipt.
    return answer.data?.data?.referenceId ? answer : undefined;
  });
  // The inner `data` needs no check of its own, because the loader above lets an answer through
  // only if its data holds a reference ID.
  const activation = reply?.data.data;

  // Sent once when the screen mounts, without waiting for the activation.
  useEffect(() => callTrackEvent('SOS_Receipt_Viewed'), []);
  // `SOSLandingScreen` resets the stack to this screen alone, so there is no page to go back to.
  // The back press and the arrow in the header therefore share one way out.
  useBackPress(openHome);

  return (
    <View style={styles.page}>
      <PageHeader title="Vantiro SOS" onBack={openHome} />
      {activation ? (
        <Confirmation activation={activation} />
      ) : (
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      )}
    </View>
  );
}

/**
 * A component of its own, so that the receipt hook starts with a known ID and the load below runs
 * after the activation, not when the screen opens.
 */
function Confirmation({ activation }: { activation: SosActivation }) {
  const navigation = useNavigation();
  const receipt = useReceipt(activation.referenceId);
  const [isBusy, run] = useBusy();

  // Fetches the receipt as soon as the confirmation appears, before either receipt button is
  // pressed. The empty list keeps later renders, such as a change of a busy flag, from loading it
  // again.
  useEffect(() => {
    void receipt.load();
  }, []);

  // A reset makes the SOS home the sole route, so the user cannot go back to this confirmation.
  const openSosHome = () => navigation.reset({ index: 0, routes: [{ name: 'SosHomeScreen' as never }] });
  const enter = () => {
    // Read when the button is pressed. If the family data is not there, the ID is undefined and
    // the segment is A.
    const segment = segmentOf(store.getState().familyData.data?.userDetails?.clientId);
    callTrackEvent('SOS_enter_page', { SOS_user_segment: segment });
    // Segment A still has the contacts ahead and goes to the introduction. For B, `isBusy` puts
    // the button in its loading state, and the SOS home opens only if `skipContacts` gives a true
    // result; otherwise the user stays here and can press again.
    if (segment === 'A') navigate('SosNavigator', { screen: 'IllustrationScreen' });
    else void run(skipContacts, { lead: (isSkipped) => isSkipped && openSosHome() });
  };

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <SvgImage source={{ uri: sosUnlocked }} style={styles.picture} />
        <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
          Congratulations!
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          You've successfully unlocked Vantiro SOS
        </TextComponent>
        <View style={styles.facts}>
          <Fact label="Reference ID" value={`#${activation.referenceId}`} />
          <View style={styles.row}>
            <Fact label="Valid from" value={activation.formattedDateValidFrom} />
            <Fact label="Valid until" value={activation.formattedDateValidTo} />
          </View>
          <View style={styles.amount}>
            <Fact label="Amount" before="₹ 594.00" value={` ₹ ${activation.amountPaid ?? ''}`} />
          </View>
        </View>
        <ThemeButton
          title="Enter Vantiro SOS"
          variant="blue-new"
          SvgIconAfter={Arrow}
          loading={isBusy}
          onPress={enter}
        />
        <View style={styles.free}>
          <TextComponent variant="DMSansMedium12" style={styles.green}>
            You will not be auto charged after 6 months
          </TextComponent>
        </View>
        <View style={styles.row}>
          <IconButton
            label="Share the receipt"
            icon={share(ink.brand)}
            isBusy={receipt.isSharing}
            onPress={receipt.share}
          />
          <IconButton
            label="Download the receipt"
            icon={download(ink.brand)}
            isBusy={receipt.isDownloading}
            onPress={receipt.download}
          />
        </View>
      </View>
      <View style={styles.sent}>
        <SvgImage source={{ uri: checkCircle(ink.good) }} style={styles.tick} />
        <TextComponent variant="DMSansMedium12" style={styles.text}>
          Receipt sent to your registered mobile number.
        </TextComponent>
      </View>
      <AlertModal
        visible={Boolean(receipt.notice)}
        title={receipt.notice?.title ?? ''}
        description={receipt.notice?.description}
        confirmButton={{ text: 'OK', variant: 'black', onPress: receipt.closeNotice }}
      />
    </ScrollView>
  );
}

/**
 * What `Fact` shows: a small label above a value.
 */
interface FactProps {
  label: string;
  /**
   * A node, so an absent date simply leaves the line empty.
   */
  value: ReactNode;
  /** Struck through, in front of the value. */
  before?: string;
}

/**
 * The struck price sits inside the text of the value, so both run on as one line, and the space
 * that parts them comes with the value. An amount of 0 reads '₹ 594.00 ₹ 0', because `??` replaces
 * null and undefined but keeps the zero.
 */
const Fact = ({ label, value, before }: FactProps) => (
  <View style={styles.fact}>
    <TextComponent variant="DMSansRegular12" style={styles.label}>
      {label}
    </TextComponent>
    <TextComponent variant="DMSansSemiBold14" style={styles.title}>
      {before && <TextComponent style={styles.before}>{before}</TextComponent>}
      {value}
    </TextComponent>
  </View>
);

interface IconButtonProps {
  /**
   * The button shows just an icon, so this is its name for screen readers.
   */
  label: string;
  icon: string;
  /**
   * Sharing and downloading have a flag each, so one can be in progress while the other button
   * keeps its icon.
   */
  isBusy: boolean;
  /**
   * The button does not wait for the promise, so the handler has to report its own outcome.
   */
  onPress: () => Promise<void>;
}

/**
 * The spinner takes the place of the icon inside a fixed square of 44, so the row does not move
 * when work begins or ends.
 */
const IconButton = ({ label, icon, isBusy, onPress }: IconButtonProps) => (
  <Touchable aria-label={label} loading={isBusy} onPress={() => void onPress()} style={styles.button}>
    {isBusy ? (
      <ActivityIndicator size="small" color={ink.brand} />
    ) : (
      <SvgImage source={{ uri: icon }} style={styles.icon} />
    )}
  </Touchable>
);

/**
 * `fact` has `flex: 1`, so the two dates share their row equally, while a single fact takes the
 * full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  picture: { width: 160, height: 110 },
  title: { color: ink.text },
  text: { color: '#374257' },
  label: { color: ink.muted },
  facts: { alignSelf: 'stretch', gap: 16, marginVertical: 8 },
  row: { flexDirection: 'row', gap: 12 },
  fact: { flex: 1, gap: 4 },
  amount: { paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: ink.line },
  before: { textDecorationLine: 'line-through', color: ink.muted },
  free: { alignSelf: 'stretch', alignItems: 'center', padding: 8, borderRadius: 8, backgroundColor: '#DDF6EB' },
  green: { color: '#067A49' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  icon: { width: 20, height: 20 },
  sent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  tick: { width: 16, height: 16 },
});
