import { StyleSheet, View } from 'react-native';
import type { KypSection, KypTemplate } from '@/api/types/policies';
import { covered, notCovered } from '@/assets/common/pictures';
import { heart, present, shield, thumbUp, toggle } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { chevronDown, chevronUp, plus } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const icons: Partial<Record<string, typeof shield>> = {
  'Must have': shield,
  Recommended: thumbUp,
  'Good to have': heart,
  Optional: toggle,
  'Value adds': present,
};

/** What a plan pays for and what it doesn't, of one kind. */
export const SectionCard = ({ section }: { section: KypSection }) => (
  <BaseCard variant="PORTFOLIO_CATEGORY_SINGLE_KYP" width="100%" style={styles.card}>
    <View style={styles.row}>
      <SvgImage source={{ uri: (icons[section.key] ?? shield)(ink.brand) }} style={styles.icon} />
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        {section.label}
      </TextComponent>
    </View>
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      {section.description}
    </TextComponent>
    <View style={styles.box}>
      {section.coverageKeyValue?.map(({ type, key, value }, index) => {
        const isCovered = type === 'check';
        return (
          <View key={key} style={[styles.row, styles.feature, index > 0 && styles.line]}>
            <SvgImage source={{ uri: isCovered ? covered : notCovered }} style={styles.mark} />
            <TextComponent variant="DMSansMedium12_6" numberOfLines={5} style={styles.name}>
              {key}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" style={[styles.value, !isCovered && styles.red]}>
              {value}
            </TextComponent>
          </View>
        );
      })}
    </View>
  </BaseCard>
);

interface AddOnCardProps {
  addOns: NonNullable<KypTemplate['addonData']>;
  isOpen: boolean;
  onPress: () => void;
}

/** What could be added to the plan. */
export function AddOnCard({ addOns, isOpen, onPress }: AddOnCardProps) {
  const list = addOns.addOnList ?? [];
  return (
    <BaseCard variant="PORTFOLIO_CATEGORY_SINGLE_KYP" width="100%" style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.addOns}>
        <View style={styles.row}>
          <TextComponent variant="DMSansSemiBold16" style={styles.title}>
            {addOns.label}
          </TextComponent>
          {list.length > 0 && (
            <SvgImage source={{ uri: (isOpen ? chevronUp : chevronDown)(ink.text) }} style={styles.mark} />
          )}
        </View>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {addOns.description}
        </TextComponent>
      </Touchable>
      {isOpen && list.length > 0 && (
        <View style={styles.box}>
          {list.map((name, index) => (
            <View key={name} style={[styles.row, styles.feature, index > 0 && styles.line]}>
              <SvgImage source={{ uri: plus(ink.brand) }} style={styles.mark} />
              <TextComponent variant="DMSansMedium12_6" style={styles.title}>
                {name}
              </TextComponent>
            </View>
          ))}
        </View>
      )}
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  addOns: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  text: { color: ink.muted },
  box: { borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  feature: { padding: 12 },
  line: { borderTopWidth: 1, borderColor: '#EBEEF5' },
  mark: { width: 16, height: 16 },
  name: { width: 134, flexShrink: 1, color: ink.text },
  value: { flex: 1, textAlign: 'right', color: ink.text },
  red: { color: 'rgba(231, 36, 69, 1)' },
});
