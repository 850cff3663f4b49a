import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBGImage1, getNoMemberImage, shareOrnament } from '@/assets/accessKey/pictures';
import { help } from '@/assets/icons';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { drawing } from '@/ui/drawing';
import { ProfileImg } from '@/ui/ProfileImage';
import { Skeleton } from '@/ui/Skeleton';
import { BackArrow, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useLeadOn } from '@/ui/useLeadOn';
import { useTopSpace } from '@/ui/useTopSpace';
import { useFamily, useSharedMembers } from '../useAccess';

const Help = drawing(help(ink.onDark));
const ground = getBGImage1();
const noMember = getNoMemberImage();
const green = { text: ink.onDark, back: ['#087F4D', '#087F4D'] } as const;

/** The first page for a user who shares no policies yet. */
export function ShareAccesskey() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const top = useTopSpace();
  const { bottom } = useSafeAreaInsets();
  const isHelpSeen = useAppSelector(({ authState }) => authState.accessKeyHelpSeen);
  const { members, status } = useSharedMembers();
  useBackPress(openHome);

  const openHelp = () => navigation.navigate('AKHelpSlides', { step: 0, from: 'ShareAccesskey' });

  const isKnown = !status.loading && !status.hasError;
  const isSharing = members.length > 0;
  useLeadOn(isKnown && isSharing, () => navigation.dispatch(StackActions.popTo('LandingPageAccessKey')));
  useLeadOn(isKnown && !isSharing && !isHelpSeen, () => {
    dispatch(action.authAction.stateChange({ accessKeyHelpSeen: true }));
    openHelp();
  });

  const share = () => {
    navigation.navigate('AddMembers');
    callTrackEvent('Access_key_intent', {});
  };

  return (
    <View style={styles.page}>
      <View style={styles.upper}>
        <SvgImage source={{ uri: ground }} style={styles.ground} />
        <Touchable aria-label="Back" hitSlop={8} onPress={openHome} style={[styles.back, { top }]}>
          <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
        </Touchable>
        <View style={[styles.help, { top }]}>
          <ThemeButton
            title="Help"
            variant="black"
            size="m"
            SvgIcon={Help}
            buttonColorOverride={{ singleColor: green }}
            onPress={openHelp}
          />
        </View>
      </View>
      <View style={[styles.panel, { paddingBottom: bottom + 24 }]}>
        <SvgImage source={{ uri: shareOrnament }} style={styles.ornament} />
        <Faces />
        <TextComponent variant="DMSansBold20" role="heading" style={styles.title}>
          Policy share with family
        </TextComponent>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          Make it simple for your family members to track and use your insurance in times of need
        </TextComponent>
        <View style={styles.button}>
          <ThemeButtonNew title="Share policy" showArrow onPress={share} />
        </View>
      </View>
    </View>
  );
}

/** The pictures of the first three family members. */
function Faces() {
  const { members, status } = useFamily();
  const shown = members.slice(0, 3);
  const content = () => {
    if (status.loading && !shown.length) return <Skeleton width={48} height={48} radius={24} />;
    if (!shown.length) return <SvgImage source={{ uri: noMember }} style={styles.noMember} />;
    return shown.map(({ familyMemberId, photoLink }, index) => (
      <ProfileImg key={familyMemberId} uri={photoLink} size={shown.length === 3 && index !== 1 ? 40 : 48} />
    ));
  };
  return <View style={styles.faces}>{content()}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  upper: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#E6EEFE', overflow: 'hidden' },
  ground: { width: '100%', aspectRatio: 360 / 499 },
  back: { position: 'absolute', left: 16, paddingVertical: 6 },
  arrow: { width: 24, height: 24 },
  help: { position: 'absolute', right: 16 },
  panel: { alignItems: 'center', gap: 12, paddingTop: 16, paddingHorizontal: 24 },
  ornament: { width: 200, height: 24 },
  faces: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 48 },
  noMember: { width: 48, height: 48 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: ink.muted },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
