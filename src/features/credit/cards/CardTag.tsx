import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** Says in a corner of the card whether it is for credit or debit. */
export const CardTag = ({ text, isLeft }: { text?: string; isLeft?: boolean }) =>
  text ? (
    <View style={[styles.tag, isLeft ? styles.left : styles.right]}>
      <TextComponent variant="DMSansSemiBold10" style={styles.text}>
        {text}
      </TextComponent>
    </View>
  ) : null;

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.20)',
  },
  left: { left: 0, borderBottomRightRadius: 8 },
  right: { right: 0, borderBottomLeftRadius: 8 },
  text: { color: ink.onDark },
});
