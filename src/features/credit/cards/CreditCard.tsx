import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { epsilonShadowSvg } from '@/assets/credit/pictures';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { colorOf } from '@/ui/creditCards/cardColor';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/** The face of a bank card, as wide as its place. Its letters follow its width, and the selected one has an outline. */
export function CreditCard({ item, isSelected }: { item: CreditCardRecord; isSelected?: boolean }) {
  const [width, setWidth] = useState(0);
  const isWide = width >= 200;
  const glow = { uri: epsilonShadowSvg() };
  const color = colorOf(item);
  return (
    <View>
      {isSelected && (
        <View style={[styles.outline, { borderColor: color }]}>
          <View style={[styles.veil, { backgroundColor: color }]} />
        </View>
      )}
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.card, { backgroundColor: color }]}
      >
        <SvgImage source={glow} style={[styles.glow, styles.lower]} />
        <SvgImage source={glow} style={[styles.glow, styles.upper]} />
        <View style={styles.body}>
          <View style={styles.top}>
            <TextComponent numberOfLines={1} style={[styles.bank, { fontSize: isWide ? 14 : 12 }]}>
              {item.bankName}
            </TextComponent>
            <View style={styles.logo}>
              <ImageWithFallback uri={item.longLogo} />
            </View>
          </View>
          <TextComponent numberOfLines={2} style={[styles.name, { fontSize: isWide ? 18 : 12 }]}>
            {item.cardName}
          </TextComponent>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 41 / 24, borderRadius: 10, overflow: 'hidden' },
  outline: { position: 'absolute', inset: -5, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  veil: { flex: 1, opacity: 0.4 },
  glow: { position: 'absolute', width: 300, height: 300 },
  lower: { left: -100, bottom: -80, opacity: 0.15 },
  upper: { top: -150, right: -100, opacity: 0.2 },
  body: { position: 'absolute', inset: '5%', justifyContent: 'space-between' },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  bank: { flexShrink: 1, fontFamily: FONTS.plusJakartaSansSemiBold, color: ink.onDark },
  logo: { width: '40%', height: 30 },
  name: { maxWidth: '80%', fontFamily: FONTS.plusJakartaSansExtraBold, color: ink.onDark },
});
