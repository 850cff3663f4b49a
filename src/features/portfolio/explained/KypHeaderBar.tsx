import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { knowYourPolicy } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useTopSpace } from '@/ui/useTopSpace';

/** The top of an explanation. */
export function KypHeaderBar({ onClose }: { onClose: () => void }) {
  const paddingTop = useTopSpace();
  return (
    <LinearGradient colors={['#B7C9FF', '#E4EBFF']} style={[styles.bar, { paddingTop }]}>
      <SvgImage source={{ uri: knowYourPolicy(ink.brand) }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold18" role="heading" numberOfLines={1} style={styles.title}>
        Know your policy
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={12} onPress={onClose}>
        <SvgImage source={{ uri: cross(ink.text) }} style={styles.icon} />
      </Touchable>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
});
