import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { FigureColumns } from '@/ui/figures';
import { InsurerLine } from '@/ui/InsurerLine';
import { chevronNext } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ExplainedPolicyProps {
  policy: Policy;
  /** Opens the explanation. A policy without one gets a card that can't be pressed, in a strip. */
  onPress?: () => void;
  /** As wide as the page. */
  isAlone?: boolean;
}

/** A policy on black. */
export function ExplainedPolicy({ policy, onPress, isAlone }: ExplainedPolicyProps) {
  const { policyNumber, insurerDetails, categoryName, subCategoryName, planName, motor } = policy;
  const plan = categoryName === 'Motor' && motor ? motor.planType : planName;
  const { cover, premium, term } = policyFigures(policy, categoryName, subCategoryName);
  const content = (
    <>
      <View style={styles.top}>
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={[styles.light, styles.number]}>
          {`Policy no. - ${policyNumber ?? ''}`}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.light}>
          {subCategoryName}
        </TextComponent>
      </View>
      <View style={styles.body}>
        <InsurerLine insurer={insurerDetails} logo={{ size: 54, isRound: true }} color={ink.onDark} numberOfLines={1}>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.pale}>
            {cutText(plan, 60) || 'N/A'}
          </TextComponent>
        </InsurerLine>
      </View>
      <View style={[styles.body, styles.footer]}>
        <View style={styles.figures}>
          <FigureColumns figures={[cover, premium, ['Policy term', term]]} colors={figureColors} />
        </View>
        {onPress && <SvgImage source={{ uri: chevronNext(ink.onDark) }} style={styles.chevron} />}
      </View>
    </>
  );
  if (onPress) {
    return (
      <Touchable onPress={onPress} style={styles.card}>
        {content}
      </Touchable>
    );
  }
  return <View style={[styles.card, styles.waiting, isAlone && styles.alone]}>{content}</View>;
}

const figureColors = { label: '#B1B8C7', value: ink.onDark, line: '#374257' };

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderColor: '#232D40', borderRadius: 16, backgroundColor: '#151E30' },
  waiting: { width: SIZES.width - 72, opacity: 0.7 },
  alone: { width: SIZES.width - 32 },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: '#232D40',
  },
  number: { flexShrink: 1 },
  light: { color: '#D3D9E5' },
  pale: { color: '#B1B8C7' },
  body: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  footer: { gap: 8, marginHorizontal: 12, paddingHorizontal: 0, borderTopWidth: 1, borderColor: '#374257' },
  figures: { flex: 1 },
  chevron: { width: 16, height: 16 },
});
