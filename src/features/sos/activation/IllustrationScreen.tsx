/*
 * Introduces the set-up of the service as a numbered list and offers to begin or to skip it.
 * Proceeding empties the contacts of each role and opens the set-up. Skipping runs `skipContacts`
 * and, if that succeeds, makes the SOS home the sole route. The list comes from `screenData`, and
 * the numbers follow from the order there.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setSosXml } from '@/assets/sos/pictures';
import { screenData } from '@/common/constants';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { choose } from '../contacts/editing';
import { roles } from '../contacts/roles';
import { SosTop } from '../SosTop';
import { skipContacts } from './skipContacts';

/**
 * Built once for the module, so renders reuse the same picture.
 */
const picture = setSosXml();

/** What the set-up asks for, before it begins. */
export function IllustrationScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // Covers skipping alone; proceeding is immediate and needs no busy state.
  const [isBusy, run] = useBusy();
  // The picture starts at the very top of the page, under the status bar, and dark icons would be
  // hard to see on its brand colour.
  useWhiteStatusIcons();

  // The empty list makes this one event for each time the screen mounts.
  useEffect(() => callTrackEvent('SOS_lets_setup_page_viewed', {}), []);

  // With a reset instead of a plain navigation, going back from the SOS home does not return to
  // the set-up.
  const openSosHome = () => navigation.reset({ index: 0, routes: [{ name: 'SosHomeScreen' as never }] });
  // `lead` gets the result of `skipContacts`. If it is false, nothing opens, and the user can try
  // again or proceed.
  const skip = () => run(skipContacts, { lead: (isSkipped) => isSkipped && openSosHome() });

  const proceed = () => {
    callTrackEvent('SOS_setup_button_clicked', { SOS_status: 'true' });
    // Each role gets an empty list before the set-up opens, so that it does not begin with
    // contacts left from an earlier attempt. After the navigation this would come too late for its
    // first render.
    for (const role of roles) choose(role, []);
    navigate('SosNavigator', { screen: 'SetupSOS' });
  };

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <SvgImage source={{ uri: picture }} style={styles.picture} />
          <SosTop hasTitle={false} />
        </View>
        <TextComponent variant="DMSansSemiBold24" role="heading" style={[styles.heading, styles.title]}>
          Let's setup SOS
        </TextComponent>
        {screenData.map(({ header, body }, index) => (
          <View key={header} style={styles.step}>
            <View style={styles.side}>
              <View style={styles.number}>
                <TextComponent variant="DMSansSemiBold12" style={styles.white}>
                  {index + 1}
                </TextComponent>
              </View>
              {index < screenData.length - 1 && <View style={styles.connector} />}
            </View>
            <View style={styles.texts}>
              <TextComponent variant="DMSansSemiBold16" style={styles.title}>
                {header}
              </TextComponent>
              <TextComponent variant="DMSansMedium14" style={styles.text}>
                {body}
              </TextComponent>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 24 }]}>
        <View style={styles.button}>
          <ThemeButton title="Skip" variant="blue-outline-new" loading={isBusy} onPress={() => void skip()} />
        </View>
        <View style={styles.button}>
          <ThemeButton title="Proceed" variant="blue-new" onPress={proceed} />
        </View>
      </View>
    </View>
  );
}

/**
 * In each step the column at the side is as high as the texts, since a row stretches its children.
 * The connector fills what the number leaves of it, and the bottom padding of 24 belongs to the
 * texts, so the dashed line reaches the next number. The last step has no connector: with three
 * steps, those at index 0 and 1 get one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  content: { paddingBottom: 24 },
  picture: { width: SIZES.width, height: 230, backgroundColor: ink.brand },
  heading: { marginVertical: 24, marginHorizontal: 16 },
  title: { color: ink.text },
  text: { color: '#374257' },
  white: { color: ink.onDark },
  step: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  side: { alignItems: 'center', width: 20 },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: ink.brand,
  },
  connector: { flex: 1, minHeight: 24, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ink.brand },
  texts: { flex: 1, gap: 4, paddingBottom: 24 },
  foot: { flexDirection: 'row', gap: 12, padding: 16, borderTopWidth: 1, borderColor: ink.line },
  button: { flex: 1 },
});
