import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { MessageText } from './shared/WithMessage';

/** The line under a field. */
export function ErrorText({ message, hasError }: { message?: string; hasError?: boolean }) {
  if (!message) return null;
  return (
    <View style={styles.row}>
      {hasError && <SvgImage source={{ uri: warning() }} style={styles.icon} />}
      <MessageText role="status" style={styles.text}>
        {message}
      </MessageText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginTop: 4 },
  icon: { width: 16, height: 16 },
  text: {
    flexShrink: 1,
    maxWidth: '95%',
    color: ink.danger,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 10,
    lineHeight: 18,
  },
});
