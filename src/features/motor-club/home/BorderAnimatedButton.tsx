import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import borderGlow from '@/assets/motor/borderGlow.json';
import { ink } from '@/theme/ink';
import { ShrinkingButton } from '@/ui/buttons/ShrinkingButton';
import { arrowRight } from '@/ui/icons/kit';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface BorderAnimatedButtonProps {
  title: string;
  onPress: () => void;
  loading?: boolean;
  /** A disabled button looks the same. */
  disabled?: boolean;
}

/** A wide pill with a glow that runs around its edge. */
export function BorderAnimatedButton({ title, onPress, loading, disabled }: BorderAnimatedButtonProps) {
  const [width, setWidth] = useState(0);
  return (
    <ShrinkingButton
      aria-label={title}
      loading={loading}
      disabled={disabled}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.button}
    >
      {width > 0 && (
        <View style={styles.glow}>
          <SeenAnimation source={borderGlow} style={{ width, height: (width * 54) / 320 }} />
        </View>
      )}
      {loading ? (
        <ActivityIndicator size="small" color={ink.onDark} />
      ) : (
        <>
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            {title}
          </TextComponent>
          <SvgImage source={{ uri: arrowRight('#FFFFFF') }} style={styles.arrow} />
        </>
      )}
    </ShrinkingButton>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    aspectRatio: 5.92,
    minHeight: 36,
    maxHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 30,
  },
  glow: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  title: { color: ink.onDark },
  arrow: { width: 16, height: 16 },
});
