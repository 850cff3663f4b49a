import { ScrollView, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { FigureColumns } from '@/ui/figures';
import { InsurerLine } from '@/ui/InsurerLine';
import { Pill } from '@/ui/Pill';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface UpcomingPoliciesProps {
  policies: Policy[];
  onPress: (policy: Policy) => void;
}

/** Policies that haven't started yet. */
export function UpcomingPolicies({ policies, onPress }: UpcomingPoliciesProps) {
  const isStrip = policies.length > 1;
  const width = SIZES.width - (isStrip ? 60 : 24);
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        Coming Soon
      </TextComponent>
      <ScrollView
        horizontal
        scrollEnabled={isStrip}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {policies.map((policy) => (
          <Touchable key={policy.policyId} onPress={() => onPress(policy)} style={[styles.card, { width }]}>
            <UpcomingPolicy policy={policy} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

function UpcomingPolicy({ policy }: { policy: Policy }) {
  const { policyNumber, insurerDetails, categoryName, subCategoryName } = policy;
  const { cover, premium, term } = policyFigures(policy, categoryName, subCategoryName);
  return (
    <>
      <View style={styles.top}>
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.number}>
          {`Policy no. - ${policyNumber ?? ''}`}
        </TextComponent>
        <Pill text={subCategoryName ?? ''} />
      </View>
      <View style={[styles.ruled, styles.insurer]}>
        <InsurerLine insurer={insurerDetails} logo={{ size: 50, isRound: true }} numberOfLines={1}>
          <DisplayPlanName categoryName={categoryName} Policy={policy} />
        </InsurerLine>
      </View>
      <View style={styles.ruled}>
        <FigureColumns figures={[cover, premium, ['Policy term', term]]} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The strip reaches from edge to edge of the page.
  section: { gap: 12, marginHorizontal: -16, paddingTop: 12 },
  title: { paddingHorizontal: 16, color: ink.text },
  strip: { gap: 12, paddingHorizontal: 12 },
  card: {
    minHeight: 182,
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: '#FFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  number: { flexShrink: 1, color: ink.muted },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderColor: '#EBEEF5' },
  insurer: { flexDirection: 'row' },
});
