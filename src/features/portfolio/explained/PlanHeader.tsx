import { StyleSheet, View } from 'react-native';
import type { KypTemplate, Policy } from '@/api/types/policies';
import { notRated, ratingAverage, ratingGood, ratingGreat } from '@/assets/common/pictures';
import { bulb, numberCard } from '@/assets/icons';
import { proTip } from '@/assets/portfolio/pictures';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { InsurerLine } from '@/ui/InsurerLine';
import { pencil } from '@/ui/icons/kit';
import { chevronDown, chevronUp } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const ratings: Partial<Record<string, string>> = { Great: ratingGreat, Good: ratingGood, Average: ratingAverage };

interface PlanHeaderProps {
  policy: Policy;
  template: KypTemplate | undefined;
  /** Undefined for a plan with a single variant. */
  variant: string | undefined;
  onVariantEdit: () => void;
  isTipOpen: boolean;
  onTipPress: () => void;
}

/** The plan's name, number and rating. */
export function PlanHeader({ policy, template, variant, onVariantEdit, isTipOpen, onTipPress }: PlanHeaderProps) {
  const rating = template?.rating;
  return (
    <View style={styles.ground}>
      <View style={styles.card}>
        <View style={styles.row}>
          <InsurerLine insurer={policy.insurerDetails} logo={{ size: 40, missing: 'No logo' }} numberOfLines={1}>
            <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.label}>
              {cutText(policy.planName, 60) || 'N/A'}
            </TextComponent>
          </InsurerLine>
          <View style={styles.rating}>
            <SvgImage source={{ uri: ratings[rating ?? ''] ?? notRated }} style={styles.badge} />
            <TextComponent variant="DMSansSemiBold10" style={styles.value}>
              {rating || 'Not rated'}
            </TextComponent>
          </View>
        </View>
        {variant && (
          <View style={[styles.row, styles.line]}>
            <TextComponent variant="DMSansRegular12" style={styles.label}>
              Plan Variant
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.end}>
              {variant}
            </TextComponent>
            <Touchable aria-label="Change plan variant" hitSlop={12} onPress={onVariantEdit} style={styles.edit}>
              <SvgImage source={{ uri: pencil(ink.text) }} style={styles.pencil} />
            </Touchable>
          </View>
        )}
        <View style={[styles.row, styles.line, styles.number]}>
          <SvgImage source={{ uri: numberCard(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansRegular12" style={styles.label}>
            Policy Number
          </TextComponent>
          <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.end}>
            {policy.policyNumber || 'N/A'}
          </TextComponent>
        </View>
      </View>
      {template?.proTip && (
        <Touchable aria-label="Pro tip" aria-expanded={isTipOpen} onPress={onTipPress} style={styles.tip}>
          <View style={styles.row}>
            <SvgImage source={{ uri: bulb('#F08C00') }} style={styles.icon} />
            <SvgImage source={{ uri: proTip }} style={styles.tipTitle} />
            <View style={styles.free} />
            <SvgImage source={{ uri: (isTipOpen ? chevronUp : chevronDown)(ink.text) }} style={styles.icon} />
          </View>
          {isTipOpen && (
            <TextComponent variant="DMSansMedium14" style={styles.text}>
              {template.proTip}
            </TextComponent>
          )}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    gap: 12,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: '#E4EBFF',
  },
  card: { overflow: 'hidden', borderWidth: 2, borderColor: '#FFF', borderRadius: 16, backgroundColor: ink.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  rating: { alignItems: 'center', gap: 2 },
  badge: { width: 24, height: 24 },
  line: { borderTopWidth: 1, borderColor: '#FFF' },
  number: { backgroundColor: '#D3DEFF' },
  icon: { width: 16, height: 16 },
  label: { color: ink.muted },
  value: { color: ink.text },
  end: { flex: 1, textAlign: 'right', color: ink.text },
  edit: { padding: 5, borderRadius: 8, backgroundColor: '#D3DEFF' },
  pencil: { width: 14, height: 14 },
  tip: { paddingVertical: 4, borderRadius: 12, backgroundColor: '#FFF' },
  tipTitle: { width: 50, height: 16 },
  free: { flex: 1 },
  text: { paddingHorizontal: 12, paddingBottom: 8, color: '#374257' },
});
