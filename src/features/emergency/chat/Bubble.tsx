import { StyleSheet, View } from 'react-native';
import { markBadge } from '@/assets/app/mark';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** What the assistant says at the left, and the user at the right. */
export const Bubble = ({ text, isMine }: { text: string; isMine: boolean }) => (
  <View style={[styles.row, isMine && styles.mine]}>
    {isMine ? <Me /> : <SvgImage source={{ uri: markBadge }} style={styles.mark} />}
    <View style={[styles.bubble, isMine && styles.blue]}>
      <TextComponent variant="DMSansMedium14" style={isMine ? styles.white : styles.text}>
        {text}
      </TextComponent>
    </View>
  </View>
);

function Me() {
  const user = useAppSelector(({ authState }) => authState.userDetails);
  if (user?.profileImageUrl) return <ProfileImg uri={user.profileImageUrl} size={40} />;
  return (
    <View style={styles.disc}>
      <TextComponent variant="DMSansSemiBold14" style={styles.text}>
        {user?.fullName?.slice(0, 2)}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  mine: { flexDirection: 'row-reverse' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 20,
    backgroundColor: ink.onDark,
  },
  mark: { width: 40, height: 40 },
  bubble: {
    flexShrink: 1,
    maxWidth: 250,
    minHeight: 40,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#E6EEFE',
  },
  blue: { backgroundColor: ink.brand },
  text: { color: ink.text },
  white: { color: ink.onDark },
});
