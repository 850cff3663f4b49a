/*
 * Draws the emergency page and starts an alert in two ways: by the floating SOS button, or by
 * itself when the route says that a widget was tapped. Both ways go through the one alert object
 * from useAlert, whose fields are spread into the Alert drawn over the page. The same object's
 * stage, with the widget flag, decides when useHelpNearby may ask for the position. Whether that
 * was refused travels on as a route parameter to the help screens. Local state holds which popup
 * is open, so closing one unmounts it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { beacon, chat, emergencyCard, homeWidget, video } from '@/assets/icons';
import { howto, medicalEmergency, vehicleEmergency } from '@/assets/sos/pictures';
import { navigate } from '@/navigation/navigation';
import type { SosParamList } from '@/navigation/params/sos';
import { callTrackEvent } from '@/platform/analytics';
import { platformName } from '@/platform/platformName';
import { loadSosDetails } from '@/store/actions';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { SvgImage } from '@/ui/SvgImage';
import { PositionDialog } from '@/ui/shared/PositionDialog';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Alert } from '../alert/Alert';
import { useAlert } from '../alert/useAlert';
import { EditContactsPopup } from '../contacts/EditContactsPopup';
import type { Role } from '../contacts/roles';
import { SosTop } from '../SosTop';
import { EditEmergencyCard } from './EditEmergencyCard';
import { ExploreCard } from './ExploreCard';
import { HeroPictures } from './HeroPictures';
import { HomeEmergencyCard } from './HomeEmergencyCard';
import { TutorialSheet } from './TutorialSheet';
import { useHelpNearby } from './useHelpNearby';
import { WidgetPictures } from './WidgetPictures';

/**
 * Made once, outside the component, so that the icon keeps the same component type from render to
 * render. Made inside, it would be a new type each time and React would mount it afresh.
 */
const Chat = drawing(chat(ink.onDark));

/** The home of the emergency service, with the button that raises the alert. */
export function SosHomeScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<SosParamList, 'SosHomeScreen'>>();
  const { bottom } = useSafeAreaInsets();
  const alert = useAlert();
  const [isTutorialOpen, setIsTutorialOpen] = useState(false);
  // One value for two popups, so that they can't show together. Undefined shows neither, isAdding
  // false shows the card of the role, and isAdding true shows the contacts popup for the same
  // role. Closing either goes back to undefined, so leaving the contacts popup doesn't return to
  // the card.
  const [open, setOpen] = useState<{ role: Role; isAdding: boolean }>();

  // A link brings a text at most: no web page may raise an alert.
  const isWidgetTap = params?.isComeFromWidgets === true;
  // An effect event sees the alert and navigation of the latest render without being a dependency.
  // With the two as dependencies, the effect below could run again on a render where no widget was
  // tapped.
  const raise = useEffectEvent(() => {
    // The next tap counts again.
    navigation.setParams({ isComeFromWidgets: undefined } as never);
    // Comes in the same run as the clearing of the flag. setParams merges, so a keyword in the
    // route's parameters stays as it was.
    alert.raise();
  });
  // Runs on mount and when the flag changes. A tap makes it true and raises the alert; the
  // clearing makes it false, and that run does nothing. Were the flag left at true, a second tap
  // would go from true to true and raise nothing. Effects run after the render, so in the first
  // render of a tap the stage can still be idle: that is why the condition for the position below
  // tests the flag as well as the stage.
  useEffect(() => {
    if (isWidgetTap) raise();
  }, [isWidgetTap]);

  // The phone's prompt puts the app in the background, and that sends an alert at once.
  const { outcome, isRefused, forget } = useHelpNearby(!isWidgetTap && alert.stage === 'idle');

  // The empty list counts one view per mount. Coming back to a page that stayed mounted under
  // another screen isn't counted.
  useEffect(() => callTrackEvent('SOS_HP_viewed'), []);
  // The keyword of the previous run. It starts with the one the page was opened with, so opening
  // it with 'homescreen' loads nothing here.
  const keyword = useRef(params?.keyword);
  // Loads the details again when the keyword turns into 'homescreen' on a mounted page. From
  // undefined to 'homescreen' it loads; from 'homescreen' to 'homescreen' it doesn't, even in a
  // new params object such as the one raise leaves behind. The ref must be written after the
  // comparison, or the two would always be equal.
  useEffect(() => {
    if (params?.keyword === 'homescreen' && keyword.current !== params.keyword) void loadSosDetails();
    keyword.current = params?.keyword;
  }, [params]);

  // The refusal is read at the moment of the tap, so the opened screen gets the answer known by
  // then. The names are route names and must match in case too: one begins with a capital, another
  // doesn't.
  const openHelp = (screen: 'MedicalEmergency' | 'vehicleEmergency' | 'VantiroSupport') =>
    navigate('SosNavigator', { screen, params: { locationPermissionDenied: isRefused } });

  // Later siblings are drawn over earlier ones, so the SOS button and the popups come after the
  // scrolled content. Both distances grow with the safe area: with a bottom inset of 34 the
  // content leaves 130 free at its end and the button floats 114 above the edge.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 96 }]}>
        <View>
          <HeroPictures />
          <SosTop />
        </View>
        <View style={styles.cards}>
          <ExploreCard
            title="Medical emergency"
            picture={medicalEmergency}
            onPress={() => {
              callTrackEvent('SOS_medical_emergency_clicked');
              openHelp('MedicalEmergency');
            }}
          />
          <ExploreCard
            title="Vehicle emergency"
            picture={vehicleEmergency}
            onPress={() => {
              callTrackEvent('SOS_vehicle_emergency_clicked');
              openHelp('vehicleEmergency');
            }}
          />
        </View>
        <View style={styles.other}>
          <TextComponent variant="DMSansSemiBold24" role="heading" style={styles.title}>
            Other emergency?
          </TextComponent>
          <TextComponent variant="DMSansRegular16" style={styles.centred}>
            In case of other emergencies, seek quick help from Vantiro Experts
          </TextComponent>
          <View style={styles.chat}>
            <ThemeButton
              title="Chat with us"
              variant="blue-new"
              SvgIconAfter={Chat}
              onPress={() => {
                callTrackEvent('SOS_chatwithus_clicked');
                openHelp('VantiroSupport');
              }}
            />
          </View>
        </View>
        <Section
          icon={emergencyCard(ink.brand)}
          title="Emergency card"
          line="In case of an emergency, we'll notify these contacts"
        >
          <HomeEmergencyCard onExpand={(role) => setOpen({ role, isAdding: false })} />
        </Section>
        <Section icon={video(ink.brand)} title="How to use SOS?" line="Know how Vantiro SOS works">
          <Touchable
            aria-label="Play the video"
            onPress={() => {
              callTrackEvent('SOS_tutorial_clicked');
              setIsTutorialOpen(true);
            }}
          >
            <SvgImage source={{ uri: howto }} style={styles.tutorial} containerStyle={styles.rounded} />
          </Touchable>
        </Section>
        {platformName() === 'android' && (
          <Section
            icon={homeWidget(ink.brand)}
            title="Add widget to home screen"
            line="Emergency assistance on your home screen"
            isWide
          >
            <WidgetPictures />
          </Section>
        )}
      </ScrollView>

      <Touchable aria-label="SOS" onPress={alert.raise} style={[styles.sos, { bottom: bottom + 80 }]}>
        <SvgImage source={{ uri: beacon(ink.onDark) }} style={styles.beacon} />
        <TextComponent variant="DMSansSemiBold12" style={styles.white}>
          SOS
        </TextComponent>
      </Touchable>

      <Alert {...alert} />
      {isTutorialOpen && <TutorialSheet onClose={() => setIsTutorialOpen(false)} />}
      {open && !open.isAdding && (
        <EditEmergencyCard
          role={open.role}
          onAdd={() => setOpen({ ...open, isAdding: true })}
          onClose={() => setOpen(undefined)}
        />
      )}
      {open?.isAdding && <EditContactsPopup role={open.role} onClose={() => setOpen(undefined)} />}
      <PositionDialog outcome={outcome} onClose={forget} />
    </View>
  );
}

interface SectionProps {
  /**
   * The address of a drawing for SvgImage, already coloured by the caller, not a component.
   */
  icon: string;
  title: string;
  line: string;
  /** Its content reaches the page's sides. */
  isWide?: boolean;
  children: ReactNode;
}

/**
 * Without isWide the content gets the same 16 at its sides as the heading. With it the style is
 * false, which React Native ignores. The widget pictures need this: their list has its own padding
 * of 16 and slides right up to the screen's sides.
 */
const Section = ({ icon, title, line, isWide, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <SvgImage source={{ uri: icon }} style={styles.icon} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
          {title}
        </TextComponent>
        <TextComponent variant="DMSansRegular14" style={styles.text}>
          {line}
        </TextComponent>
      </View>
    </View>
    <View style={!isWide && styles.inset}>{children}</View>
  </View>
);

/**
 * The sos style is absolute within the page, not within the scrolled content, so the button stays
 * in place while the page moves. It touches the right side, hence the rounding on its left corners
 * alone. Its bottom is missing here because it depends on the safe area and is added at render.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  content: { gap: 24 },
  cards: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  other: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { color: ink.text },
  centred: { textAlign: 'center', color: '#374257' },
  chat: { width: '100%', marginTop: 16 },
  section: { gap: 12 },
  heading: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  text: { color: '#374257' },
  inset: { paddingHorizontal: 16 },
  tutorial: { width: '100%', height: 180 },
  rounded: { borderRadius: 12, overflow: 'hidden' },
  sos: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    gap: 2,
    minWidth: 64,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: '#D92D20',
    boxShadow: '0px 2px 12px rgba(7, 12, 26, 0.3)',
  },
  beacon: { width: 28, height: 28 },
  white: { color: ink.onDark },
});
