import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { sosIcon } from '@/assets/home/pictures';
import { TalkToUsModal } from '@/features/leads';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch, useAppSelector } from '@/store';
import { COLORS_NEW } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { ProfileImageWithNameNRelation } from '@/ui/ProfileImage';
import { Touchable } from '@/ui/Touchable';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { useSos } from '@/ui/useSos';

const SosIcon = drawing(sosIcon);
const sosColors = { singleColor: { text: '#B42E26', back: ['#F0C4C6', '#F0C4C6'] as [string, string] } };

/** The user's picture and name, and the SOS button. */
export function ProfileHeader({ theme }: { theme: 'dark' | 'light' }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const isTalkToUsOpen = useAppSelector(({ homeState }) => homeState.touModalVisible);
  const isFocused = useScreenFocus();
  const [loading, handleSOSClick] = useSos(() => callTrackEvent('SOS_intent_HP'));

  const closeTalkToUs = () => {
    callTrackEvent('Talktous_intent_HP', {});
    dispatch(action.homeAction.stateChange({ touModalVisible: false }));
  };

  return (
    <View style={styles.row}>
      <Touchable
        aria-label={user?.fullName ? `Profile of ${user.fullName}` : 'Profile'}
        hitSlop={8}
        onPress={() => navigation.navigate('ProfileNavigator', { screen: 'Profile' })}
        style={styles.profile}
      >
        <ProfileImageWithNameNRelation
          uri={user?.profileImageUrl}
          name={user?.fullName}
          size={32}
          gap={8}
          nameTextVariant="PoppinExtraBold14"
          color={theme === 'dark' ? COLORS_NEW.white[1] : COLORS_NEW.black[1]}
        />
      </Touchable>
      <ThemeButton
        title="SOS"
        size="m"
        textVariant="DMSansSemiBold12_3"
        buttonColorOverride={sosColors}
        SvgIcon={SosIcon}
        gap={4}
        loading={loading}
        onPress={handleSOSClick}
      />
      {isTalkToUsOpen && isFocused && (
        <TalkToUsModal modalVisible toggleModal={closeTalkToUs} navigation={navigation} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  profile: { flex: 1 },
});
