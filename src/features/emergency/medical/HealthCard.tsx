import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { radioOff, radioOn } from '@/assets/icons';
import { moneyText } from '@/common/rules/figures';
import { ink } from '@/theme/ink';
import { Logo } from '@/ui/Logo';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface HealthCardProps {
  policy: Policy;
  isChosen: boolean;
  width: number;
  onPress: () => void;
}

export function HealthCard({ policy, isChosen, width, onPress }: HealthCardProps) {
  const { insurerDetails: insurer, planName, sumInsured, sumInsuredFormatted } = policy;
  const cover = moneyText(sumInsuredFormatted ?? sumInsured);
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, { width }, isChosen && styles.chosen]}
    >
      <View style={styles.top}>
        <Logo uri={insurer?.logo} size={40} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.text}>
            {insurer?.name || 'N/A'}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.muted}>
            {planName || 'N/A'}
          </TextComponent>
        </View>
        <SvgImage source={{ uri: isChosen ? radioOn(ink.brand) : radioOff('#9AA5B8') }} style={styles.mark} />
      </View>
      <View style={styles.sum}>
        <TextComponent variant="DMSansRegular12" style={styles.muted}>
          Sum insured
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" style={styles.text}>
          {cover ? `₹ ${cover}` : 'N/A'}
        </TextComponent>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  chosen: { borderColor: ink.brand },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  mark: { width: 20, height: 20 },
  sum: { flexDirection: 'row', justifyContent: 'space-between' },
});
