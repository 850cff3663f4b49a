import { StyleSheet, View } from 'react-native';
import { cornerDecoration } from '@/assets/common/pictures';
import { renewalsPicture } from '@/assets/payments/pictures';
import { ink } from '@/theme/ink';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** Opens the premiums that are due. */
export const RenewalsCard = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.card}>
    <SvgImage source={{ uri: cornerDecoration(ink.brand) }} style={styles.corner} />
    <View style={styles.texts}>
      <TextComponent variant="DMSansSemiBold16" style={styles.title}>
        {'Insurance payments\n& renewals'}
      </TextComponent>
      <View style={styles.button}>
        <SvgImage source={{ uri: arrowRight(ink.onDark) }} style={styles.arrow} />
      </View>
    </View>
    <SvgImage source={{ uri: renewalsPicture }} style={styles.picture} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#E1EBFF',
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
  texts: { gap: 12 },
  title: { color: ink.text },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: ink.brand,
  },
  arrow: { width: 16, height: 16 },
  picture: { width: 96, height: 80 },
});
