import { StyleSheet, View } from 'react-native';
import type { PaymentFilterOption } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { cross } from '@/ui/icons/kit';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface FilterChipProps {
  /** Shown with the number of options when more than one is chosen. */
  title: string;
  chosen: PaymentFilterOption[];
  onClear: () => void;
  /** Opens the sheet, where single options can be removed. */
  onEdit: () => void;
}

/** A filter that is applied to the list. */
export function FilterChip({ title, chosen, onClear, onEdit }: FilterChipProps) {
  const [first] = chosen;
  if (!first) return null;
  const isOne = chosen.length === 1;
  const text = isOne ? first.displayName : `${title} (${chosen.length})`;
  return (
    <View style={styles.chip}>
      <TextComponent variant="DMSansMedium12" style={styles.text}>
        {text}
      </TextComponent>
      <Touchable aria-label={`${isOne ? 'Remove' : 'Change'} ${text}`} hitSlop={12} onPress={isOne ? onClear : onEdit}>
        <SvgImage source={{ uri: (isOne ? cross : chevronDown)(ink.brand) }} style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#E6EEFE',
  },
  text: { color: ink.brand },
  icon: { width: 20, height: 20 },
});
