import { StyleSheet, View } from 'react-native';
import { haptics } from '@/platform/haptics';
import { ink } from '@/theme/ink';
import { ShrinkingButton } from '@/ui/buttons/ShrinkingButton';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** Like a key that is pressed down. */
export function NextButton({ onPress }: { onPress: () => void }) {
  const press = () => {
    haptics.medium();
    onPress();
  };

  return (
    <ShrinkingButton aria-label="Next" heldScale={0.9} onPress={press} style={styles.base}>
      <View style={styles.face}>
        <TextComponent variant="DMSansExtraBold18" style={{ color: ink.onDark }}>
          Next
        </TextComponent>
        <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
      </View>
    </ShrinkingButton>
  );
}

const styles = StyleSheet.create({
  base: { height: 56, paddingBottom: 8, borderRadius: 16, backgroundColor: '#6095FF' },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 16,
    backgroundColor: '#0040FF',
  },
  arrow: { width: 20, height: 20 },
});
