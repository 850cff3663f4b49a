import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { afternoon, evening, morning } from '@/assets/icons';
import { divider, doneImageXml, getCarouselPlaceHolder, sectionTitle } from '@/assets/leads/pictures';
import successAnimation from '@/assets/onboarding/success.json';
import { useBackPress } from '@/navigation/back';
import type { RootParamList } from '@/navigation/routes';
import { Animation } from '@/platform/Animation';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { updateHotLeadTimeSlotAsyncAction } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { StoryBars } from '@/ui/stories/StoryBars';
import { useStoryPlayer } from '@/ui/stories/useStoryPlayer';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useSos } from '@/ui/useSos';

/** The server gets these texts as they are. */
const groups = [
  { type: 'Morning', icon: morning, times: ['10:00 - 11:00 am', '11:00 am - 12:00 pm', '12:00 pm - 1:00 pm'] },
  { type: 'Afternoon', icon: afternoon, times: ['1:00 - 2:00 pm', '2:00 pm - 3:00 pm', '3:00 pm - 4:00 pm'] },
  { type: 'Evening', icon: evening, times: ['4:00 - 5:00 pm', '5:00 pm - 6:00 pm', '6:00 pm - 7:00 pm'] },
] as const;

const paleBlue = { text: '#1136A6', back: ['#E6ECFF', '#E6ECFF'] } as const;

type Props = NativeStackScreenProps<RootParamList, 'HotLeadSuccessHome'>;

/** Confirms a lead, asks for the preferred time of the call, and shows other features of the app. */
export function HotLeadSuccessHome({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const isConfirmed = useAppSelector(({ hotLeadState }) => !!hotLeadState.leadResponse?.leadUpdated);

  const leave = () => {
    navigation.navigate('Dashboard', { screen: 'DashboardHome' });
    dispatch(action.hotLeadAction.reset());
    return true;
  };
  useBackPress(leave);

  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingTop: top + 48, paddingBottom: bottom }}>
      <View style={styles.body}>
        <BaseCard variant="HOT_LEAD_QUESTIONAIRE" width="100%" hasSvg style={styles.card}>
          <Animation source={successAnimation} loop={false} style={styles.animation} />
          <TextComponent variant="PoppinExtraBold16" role="heading" style={styles.title}>
            Thank you!
          </TextComponent>
          <TextComponent variant="PoppinRegular12" style={styles.text}>
            Our IRDAI-certified expert will get in touch with you.
          </TextComponent>
          {isConfirmed ? (
            <View style={styles.confirmed}>
              <SvgImage source={{ uri: doneImageXml() }} style={styles.done} />
              <TextComponent variant="PoppinExtraBold16" style={styles.title}>
                Confirmed!
              </TextComponent>
            </View>
          ) : (
            <PreferredTime />
          )}
        </BaseCard>
      </View>
      <LinearGradient colors={['#EBEEF5', '#FFFFFF']} style={styles.wayOut}>
        {isConfirmed ? (
          <BlueShadowButton variant="BLUE_BUTTON2" title="Done" onPress={leave} />
        ) : (
          <Touchable hitSlop={8} onPress={leave} style={styles.home}>
            <TextComponent variant="DMSansSemiBold14" style={styles.homeText}>
              Continue to homepage
            </TextComponent>
          </Touchable>
        )}
      </LinearGradient>
      <LinearGradient colors={['#FFFFFF', '#EBEEF5', '#EBEEF5']} locations={[0, 0.23, 1]}>
        <SvgImage source={{ uri: divider }} style={styles.divider} />
        <Banners navigation={navigation} />
      </LinearGradient>
    </ScrollView>
  );
}

function PreferredTime() {
  const leadId = useAppSelector(({ hotLeadState }) => hotLeadState.leadResponse?.leadId);
  const [shown, setShown] = useState<(typeof groups)[number]>(groups[0]);
  const [preferredTimeSlot, setPreferredTimeSlot] = useState<string>(groups[0].times[0]);
  const [isBusy, run] = useBusy();

  // After a failure the choice stays.
  const confirm = () => leadId && void run(() => updateHotLeadTimeSlotAsyncAction({ leadId, preferredTimeSlot }));

  return (
    <View style={styles.picker}>
      <TextComponent variant="PoppinBold14" style={styles.title}>
        Preferred time slot
      </TextComponent>
      <View style={styles.row}>
        {groups.map((group) => {
          const isShown = group === shown;
          return (
            <Touchable
              key={group.type}
              aria-pressed={isShown}
              onPress={() => setShown(group)}
              style={[styles.group, isShown && styles.shown]}
            >
              <SvgImage source={{ uri: group.icon(isShown ? '#1136A6' : 'black') }} style={styles.icon} />
              <TextComponent variant="PoppinSemiBold10" style={{ color: isShown ? '#1136A6' : ink.muted }}>
                {group.type}
              </TextComponent>
            </Touchable>
          );
        })}
      </View>
      <View style={[styles.row, styles.times]}>
        {shown.times.map((time) => {
          const isChosen = time === preferredTimeSlot;
          return (
            <Touchable
              key={time}
              aria-pressed={isChosen}
              hitSlop={4}
              onPress={() => setPreferredTimeSlot(time)}
              style={[styles.time, isChosen && styles.chosen]}
            >
              <TextComponent variant="PoppinSemiBold12" style={{ color: isChosen ? '#4070FF' : ink.muted }}>
                {time}
              </TextComponent>
            </Touchable>
          );
        })}
      </View>
      <ThemeButton
        title="Confirm"
        textVariant="PoppinSemiBold14"
        buttonColorOverride={{ singleColor: paleBlue }}
        loading={isBusy}
        onPress={confirm}
      />
    </View>
  );
}

/** The features that the server suggests. A tap opens the feature. */
function Banners({ navigation }: Pick<Props, 'navigation'>) {
  const banners = useAppSelector(({ hotLeadState }) => hotLeadState.leadResponse?.bannerDetails) ?? [];
  const [, handleSOSClick] = useSos();
  const player = useStoryPlayer(banners.length, { waitsForPicture: true });
  const banner = banners[player.current];
  const ways: Record<string, () => void> = {
    'Access Key': () => navigation.navigate('AccessKey', { screen: 'LandingPageAccessKey' }),
    'Add policy': () => navigation.navigate('AddPolicy', { screen: 'Home', params: {} }),
    Nivora: () => navigation.navigate('CalculatorNavigator', { screen: 'AgeSlider' }),
    'Motor Club': () => navigation.navigate('MotorAddVehical'),
    SOS: handleSOSClick,
  };
  if (!banner) return null;
  return (
    <View style={styles.banners}>
      <SvgImage source={{ uri: sectionTitle }} style={styles.sectionTitle} />
      <Touchable aria-label={banner.name} onPress={() => ways[banner.name]?.()} style={styles.banner}>
        <SvgImage
          source={{ uri: banner.link || getCarouselPlaceHolder() }}
          {...player.pictureProps}
          style={StyleSheet.absoluteFill}
        />
      </Touchable>
      <View style={styles.bars}>
        <StoryBars player={player} isOnPicture />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#EBEEF5' },
  body: { paddingHorizontal: 16 },
  wayOut: { padding: 16 },
  card: { gap: 8, padding: 16 },
  animation: { alignSelf: 'center', height: 160, width: 160 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: ink.muted, textAlign: 'center' },
  confirmed: { alignItems: 'center', gap: 8, marginTop: 8, padding: 16, borderRadius: 12, backgroundColor: '#F3F4F9' },
  done: { width: 183, maxWidth: '100%', aspectRatio: 1.83 },
  picker: { gap: 16, marginTop: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  group: { flex: 1, alignItems: 'center', gap: 4, padding: 8, borderRadius: 24, backgroundColor: '#EBEEF5' },
  shown: { backgroundColor: '#E6ECFF' },
  icon: { width: 24, height: 24 },
  times: { justifyContent: 'center' },
  time: { paddingVertical: 8, paddingHorizontal: 12, borderWidth: 1, borderColor: '#DDE0EE', borderRadius: 20 },
  chosen: { borderColor: '#4070FF' },
  home: { alignSelf: 'center', paddingVertical: 8 },
  homeText: { color: ink.brand },
  divider: { alignSelf: 'center', width: '40%', aspectRatio: 18.25, marginVertical: 24 },
  banners: { gap: 16 },
  sectionTitle: { alignSelf: 'center', width: 174, height: 14 },
  banner: { width: '100%', aspectRatio: 120 / 79 },
  bars: { position: 'absolute', top: 62, left: 16, right: 16 },
});
