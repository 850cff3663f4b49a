import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';

/** Lies over the top of the page, so that nothing moves when it comes. */
export function ErrorMessage({ message, onClose }: { message: string; onClose?: () => void }) {
  const paddingTop = useTopSpace();
  return (
    <View style={[styles.band, { paddingTop }]}>
      <TextComponent role="alert" variant="ManropMedium14" style={styles.text}>
        {message}
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={10} onPress={onClose}>
        <SvgImage source={{ uri: cross(ink.onDark) }} style={styles.close} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 12,
    backgroundColor: 'rgba(231, 36, 69, 1)',
  },
  text: { flexShrink: 1, color: ink.onDark },
  close: { width: 24, height: 24 },
});
