import { StyleSheet } from 'react-native';
import { chevronNext } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

type ButtonVerifyProps = { title: string; variant?: 'blue'; loading?: boolean; onPress: () => void };

/** The small button that renews the access to an account. */
export function ButtonVerify({ title, variant, loading, onPress }: ButtonVerifyProps) {
  const isBlue = variant === 'blue';
  const color = isBlue ? '#FFF' : '#070C1A';
  return (
    <Touchable hitSlop={8} loading={loading} onPress={onPress} style={[styles.button, isBlue && styles.blue]}>
      <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={{ color }}>
        {title}
      </TextComponent>
      <SvgImage source={{ uri: chevronNext(color) }} style={styles.chevron} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 18,
    backgroundColor: '#FFF',
  },
  blue: { alignSelf: 'center', padding: 8, borderRadius: 8, backgroundColor: 'rgba(64, 143, 255, 1)' },
  chevron: { width: 16, height: 16 },
});
