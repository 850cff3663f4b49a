/*
 * Offers the service, and unlocks it for users with an active policy. The button runs `unlock`,
 * which gives the user's record, and `activate` acts on it: with a policy the confirmation
 * replaces the stack, without one a sheet offers to add it. The store holds the record and also
 * the redirection, which `addPolicy` sets before the user leaves and `unlock` clears once a policy
 * is found.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sosSkipButton } from '@/api';
import {
  medicalEmergency,
  noActivePolicy,
  otherEmergency,
  sosBadge,
  sosInt,
  vehicleEmergency,
} from '@/assets/sos/pictures';
import { navigate } from '@/navigation/navigation';
import type { SosParamList } from '@/navigation/params/sos';
import { callTrackEvent } from '@/platform/analytics';
import { action, showFailure, store } from '@/store';
import { loadSosDetails } from '@/store/actions';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { arrowRight, cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { SosTop } from '../SosTop';
import { Ticker } from './Ticker';

/**
 * One component for both buttons with an arrow, made outside the render so that its identity stays
 * the same.
 */
const Arrow = drawing(arrowRight(ink.onDark));

/**
 * The texts double as React keys, so they have to differ.
 */
const uses = [
  { picture: medicalEmergency, text: 'Medical emergency' },
  { picture: vehicleEmergency, text: 'Vehicle emergency' },
  { picture: otherEmergency, text: 'Other emergency' },
];

/** Unlocks the service if the user holds an active policy. Gives the user's record, or nothing after a failure. */
async function unlock() {
  // A record in the store that already has a policy is used as it is, which saves a request.
  // Otherwise a fresh one is loaded, with `showFailure` passed for the case that this fails.
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  // The policy may have come since the record was loaded.
  const details = held.policyAdded ? held : await loadSosDetails(showFailure);
  // Two cases end here: no record after a failure, and a record without a policy. Returning the
  // record as it came lets `activate` tell them apart. Nothing has been activated or cleared at
  // this point.
  if (!details?.policyAdded) return details;
  // A policy that is added later must not lead back here.
  store.dispatch(action.sosHomeAction.sosLandingRedirection(''));
  // The confirmation shows whether the activation has worked.
  await sosSkipButton(true);
  // Reached after the request above has been answered, so the confirmation does not open while it
  // is still under way.
  return details;
}

/** Offers the emergency service, which is free for users with an active policy. */
export function SOSLandingScreen() {
  const navigation = useNavigation();
  // Needed only as the trigger for loading the record again; nothing is read from them.
  const { params } = useRoute<RouteProp<SosParamList, 'SosLanding'>>();
  const { bottom } = useSafeAreaInsets();
  // True while `unlock` is running, and shown as the loading state of the main button.
  const [isBusy, run] = useBusy();
  const [hasTerms, setHasTerms] = useState(false);
  // The sheet is mounted only while this is true, whereas the terms stay mounted and are told
  // whether to show.
  const [needsPolicy, setNeedsPolicy] = useState(false);

  // Kept apart from the loading below, so that new params do not count as another view.
  useEffect(() => callTrackEvent('SOS_setup_page_viewed'), []);
  // Loads the record on opening, and again when the screen is given new params while it is still
  // mounted. `unlock` can then often work from the store. No failure handler is passed here,
  // unlike in `unlock`, where the user is waiting for the result.
  useEffect(() => {
    void loadSosDetails();
  }, [params]);

  // Called when the user wants the service but has no policy. It just opens the sheet; leaving the
  // page is up to `addPolicy`.
  const offerPolicy = () => {
    callTrackEvent('Add_policy_intent_SOS');
    setNeedsPolicy(true);
  };
  // Once the service is unlocked the offer is out of date, so the reset removes it from the stack
  // and going back cannot reach it.
  const confirm = () => navigation.reset({ index: 0, routes: [{ name: 'CongratulationsScreen' as never }] });
  const activate = () => {
    callTrackEvent('SOS_payment_clicked');
    // Both callbacks get the same record, and their conditions exclude each other. With
    // `policyAdded` true the confirmation opens, with false the sheet does. After a failure there
    // is no record and neither acts, so the page stays as it is for another try.
    return run(unlock, {
      show: (details) => details && !details.policyAdded && offerPolicy(),
      lead: (details) => details?.policyAdded && confirm(),
    });
  };

  const addPolicy = () => {
    callTrackEvent('Add_policy_intent_SOS');
    // This page can stay in the stack beneath the policy screens, so the sheet is closed first.
    // Otherwise it would still be open when the user comes back.
    setNeedsPolicy(false);
    // Names this screen as the place to return to after a policy has been added. It is set before
    // leaving, and stays set until `unlock` finds a policy.
    store.dispatch(action.sosHomeAction.sosLandingRedirection('SOSLandingScreen'));
    navigate('AddPolicy', { screen: 'Home', params: {} });
  };

  // The offer stands outside the scroll view, so price and button stay in sight while the rest
  // scrolls. Its bottom padding adds the inset: 34 gives 50, which keeps the terms clear of the
  // system's bar.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <SvgImage source={{ uri: sosInt }} style={styles.picture} containerStyle={styles.frame} />
          <SosTop />
        </View>
        <SvgImage source={{ uri: sosBadge }} style={styles.badge} />
        <View style={styles.panel}>
          <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
            Get quick help in times of
          </TextComponent>
          {uses.map(({ picture, text }) => (
            <View key={text} style={styles.use}>
              <SvgImage source={{ uri: picture }} style={styles.icon} />
              <TextComponent variant="DMSansMedium16" style={styles.title}>
                {text}
              </TextComponent>
            </View>
          ))}
        </View>
      </ScrollView>

      <View style={[styles.offer, { paddingBottom: bottom + 16 }]}>
        <View style={styles.ticker}>
          <Ticker lines={["Don't miss out! Only 30 spots remaining", 'No card details required']} />
        </View>
        <View style={styles.price}>
          <TextComponent variant="DMSansSemiBold18" style={styles.title}>
            6 months
          </TextComponent>
          <View style={styles.best}>
            <TextComponent variant="DMSansSemiBold10" style={styles.blue}>
              Best value
            </TextComponent>
          </View>
          <View style={styles.amounts}>
            <TextComponent variant="DMSansSemiBold20" style={styles.title}>
              ₹ 0 /-
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.before}>
              ₹ 594.00
            </TextComponent>
          </View>
        </View>
        <ThemeButton
          title="Get your free access"
          variant="blue-new"
          SvgIconAfter={Arrow}
          loading={isBusy}
          onPress={() => void activate()}
        />
        <Touchable hitSlop={12} onPress={() => setHasTerms(true)} style={styles.terms}>
          <TextComponent variant="DMSansRegular12" style={styles.text}>
            By proceeding, I agree to the <TextComponent style={styles.blue}>Terms and conditions</TextComponent>
          </TextComponent>
        </Touchable>
      </View>

      <PrivacyPolicy policyType="sos" modalVisible={hasTerms} setModalVisible={setHasTerms} />
      {needsPolicy && (
        <BottomSheet onClose={() => setNeedsPolicy(false)}>
          <Touchable aria-label="Close" hitSlop={12} onPress={() => setNeedsPolicy(false)} style={styles.close}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
          </Touchable>
          <SvgImage source={{ uri: noActivePolicy }} style={styles.noPolicy} />
          <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.title, styles.centred]}>
            No active policy found
          </TextComponent>
          <TextComponent variant="DMSansMedium14" style={[styles.text, styles.centred]}>
            To subscribe to SOS for free, add an active insurance policy
          </TextComponent>
          <View style={styles.add}>
            <ThemeButton title="Add policy" variant="blue-new" SvgIconAfter={Arrow} onPress={addPolicy} />
          </View>
        </BottomSheet>
      )}
    </View>
  );
}

/**
 * The badge is 64 high and pulled up by 32, so its centre lies on the lower edge of the picture.
 * The panel is pulled up by 16 and starts behind the badge's lower part, where `zIndex` keeps the
 * badge in front. The panel's padding of 16 makes its text begin just where the badge ends, so
 * these numbers have to change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { paddingBottom: 24 },
  picture: { width: SIZES.width, height: 340 },
  frame: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12, overflow: 'hidden' },
  badge: { alignSelf: 'center', width: 64, height: 64, marginTop: -32, zIndex: 1 },
  panel: { gap: 12, marginTop: -16, marginHorizontal: 16, padding: 16, borderRadius: 12, backgroundColor: '#E6EEFE' },
  title: { color: ink.text },
  text: { color: '#374257' },
  centred: { textAlign: 'center' },
  use: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40 },
  offer: {
    gap: 12,
    padding: 16,
    backgroundColor: ink.onDark,
    boxShadow: '0px -2px 12px rgba(7, 12, 26, 0.12)',
  },
  ticker: { paddingVertical: 4, borderRadius: 8, backgroundColor: '#DDF6EB' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  best: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 10, backgroundColor: '#E6EEFE' },
  blue: { color: ink.brand },
  amounts: { flex: 1, alignItems: 'flex-end' },
  before: { textDecorationLine: 'line-through', color: ink.muted },
  terms: { alignItems: 'center' },
  close: { alignSelf: 'flex-end', marginTop: -8 },
  cross: { width: 24, height: 24 },
  noPolicy: { alignSelf: 'center', width: 160, height: 120 },
  add: { marginTop: 12 },
});
