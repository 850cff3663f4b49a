import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MemberId } from '@/common/members';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { ThemeButton } from './buttons/ThemeButton';
import { drawing } from './drawing';
import { plus } from './icons/line';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

const Plus = drawing(plus(ink.onDark));

interface PolicyInvitationProps {
  picture?: string;
  title: string;
  text: string;
  /** The person to add a policy for. Without it there is no button. */
  addFor?: { familyMemberId: MemberId };
  isOnDark?: boolean;
  /** Another way on. */
  children?: ReactNode;
}

/** What stands where there is no policy to show. */
export function PolicyInvitation({ picture, title, text, addFor, isOnDark, children }: PolicyInvitationProps) {
  const navigation = useNavigation();
  const add = () => {
    navigation.navigate('AddPolicy', { screen: 'Home', params: addFor });
    callTrackEvent('Add_policy_clicked');
  };
  return (
    <View style={styles.block}>
      {picture && <SvgImage source={{ uri: picture }} style={styles.picture} />}
      <TextComponent variant="DMSansSemiBold20" role="heading" style={[styles.title, isOnDark && styles.light]}>
        {title}
      </TextComponent>
      <TextComponent variant="DMSansMedium14" style={[styles.text, isOnDark && styles.pale]}>
        {text}
      </TextComponent>
      {(addFor || children) && (
        <View style={styles.button}>
          {addFor && <ThemeButton title="Add policy" size="m" shimmer SvgIcon={Plus} onPress={add} />}
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  picture: { width: 220, height: 170, marginBottom: 8 },
  title: { textAlign: 'center', color: ink.text },
  text: { maxWidth: 280, textAlign: 'center', color: ink.muted },
  button: { marginTop: 12 },
  light: { color: ink.onDark },
  pale: { color: '#B1B8C7' },
});
