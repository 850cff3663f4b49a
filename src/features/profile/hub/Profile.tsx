import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { familyXml, paymentXml } from '@/assets/home/explore';
import { gear, headset, help, logOut } from '@/assets/icons';
import { insurancePolicy } from '@/assets/intake/pictures';
import { contactDetails, personalDetails } from '@/assets/profile/pictures';
import { shortName } from '@/common/rules/texts';
import { navigate } from '@/navigation/navigation';
import type { ProfileParamList } from '@/navigation/params/profile';
import { callTrackEvent } from '@/platform/analytics';
import { supportSubjects, useAppDispatch } from '@/store';
import { useProfileDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { arrowRight, pencil } from '@/ui/icons/kit';
import { PageHeader } from '@/ui/PageHeader';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { LogoutDialog } from '../LogoutDialog';
import { Completion } from './Completion';
import { FaqSheet } from './FaqSheet';
import { PictureSheet } from './PictureSheet';
import { useProfilePicture } from './useProfilePicture';

const openOwnPolicies = () => {
  navigate('InsuranceNavigator', {
    screen: 'Policy',
    params: {
      categoryName: 'All',
      familyMemberId: null,
      routeKey: 'Profile',
      userDetails: { name: 'You', relation: 'Self' },
    },
  });
  callTrackEvent('Profile_policy_visited');
};

/** The user's own corner: who they are, and the ways to all that is theirs. */
export function Profile({ navigation }: NativeStackScreenProps<ProfileParamList, 'Profile'>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [{ loading, hasError, data: profile }, reload] = useProfileDataHook();
  const [open, setOpen] = useState<'picture' | 'questions' | 'logout'>();
  const close = () => setOpen(undefined);
  const picture = useProfilePicture(open === 'picture', close);

  // The support form needs them at once.
  useEffect(() => void dispatch(supportSubjects()), [dispatch]);

  const choosePicture = () => {
    setOpen('picture');
    callTrackEvent('Profile_section_visited', { Profile_completion_status: profile?.profileStatus });
  };

  const menu = [
    { text: 'Personal details', icon: personalDetails, onPress: () => navigation.navigate('PersonalDetails') },
    { text: 'Contact details', icon: contactDetails, onPress: () => navigation.navigate('ContactDetails') },
    { text: 'Policies', icon: insurancePolicy, onPress: openOwnPolicies },
    { text: 'Family members', icon: familyXml, onPress: () => navigation.navigate('FamilyMember') },
    {
      text: 'Payment & transactions',
      icon: paymentXml,
      onPress: () => navigation.navigate('PaymentAndTransaction'),
    },
  ];

  return (
    <View style={styles.page}>
      <PageHeader title="Profile" style={styles.white}>
        <Touchable aria-label="Settings" hitSlop={8} onPress={() => navigation.navigate('Settings')}>
          <SvgImage source={{ uri: gear(ink.text) }} style={styles.icon} />
        </Touchable>
        <Touchable aria-label="Log out" hitSlop={8} onPress={() => setOpen('logout')}>
          <SvgImage source={{ uri: logOut(ink.text) }} style={styles.icon} />
        </Touchable>
      </PageHeader>

      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.card, styles.person]}>
          <Touchable aria-label="Change profile picture" onPress={choosePicture}>
            <ProfileImg uri={picture.shown} size={72} />
            <View style={styles.badge}>
              <SvgImage source={{ uri: pencil(ink.onDark) }} style={styles.pencil} />
            </View>
          </Touchable>
          {profile ? (
            <View style={styles.details}>
              <TextComponent variant="DMSansSemiBold20" role="heading" numberOfLines={1} style={styles.text}>
                {shortName(profile.fullName)}
              </TextComponent>
              <TextComponent variant="DMSansRegular12" style={styles.muted}>
                {`${profile.profileStatus ?? ''} profile completed`}
              </TextComponent>
              <Completion status={profile.profileStatus} />
            </View>
          ) : (
            <DataFetchingCard dataStatus={{ loading, hasError }} retryCall={reload} />
          )}
        </View>

        <View style={styles.menu}>
          {menu.map(({ text, icon, onPress }) => (
            <Touchable key={text} aria-label={text} onPress={onPress} style={[styles.card, styles.row]}>
              <SvgImage source={{ uri: icon }} style={styles.picture} />
              <View style={styles.label}>
                <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={[styles.text, styles.name]}>
                  {text}
                </TextComponent>
                <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
              </View>
            </Touchable>
          ))}
        </View>
      </ScrollView>

      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <View style={styles.half}>
          <OnboardButton
            title="Support"
            variant="outlined"
            showArrow={false}
            svgUrl={headset(ink.brand)}
            onPress={() => navigation.navigate('Support')}
          />
        </View>
        <View style={styles.half}>
          <OnboardButton
            title="FAQs"
            variant="outlined"
            showArrow={false}
            svgUrl={help(ink.brand)}
            onPress={() => setOpen('questions')}
          />
        </View>
      </View>

      {open === 'picture' && <PictureSheet picture={picture} onClose={close} />}
      {open === 'questions' && (
        <FaqSheet
          onClose={close}
          onSupport={() => {
            close();
            navigation.navigate('Support');
          }}
        />
      )}
      {open === 'logout' && <LogoutDialog onClose={close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  white: { backgroundColor: ink.onDark },
  icon: { width: 24, height: 24 },
  content: { gap: 16, padding: 16 },
  card: { padding: 16, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 106 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderWidth: 2,
    borderColor: ink.onDark,
    borderRadius: 13,
    backgroundColor: ink.brand,
  },
  pencil: { width: 14, height: 14 },
  details: { flex: 1, gap: 8 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  menu: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  row: { flexGrow: 1, flexBasis: '40%', justifyContent: 'space-between', gap: 12, minHeight: 120, padding: 12 },
  picture: { width: 48, height: 48 },
  label: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  name: { flex: 1 },
  arrow: { width: 20, height: 20 },
  footer: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16, backgroundColor: ink.onDark },
  half: { flex: 1 },
});
