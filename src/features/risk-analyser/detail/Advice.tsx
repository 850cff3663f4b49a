/*
 * Turns the risk level of a cover into one of two panels: amounts to buy with a link for adding a
 * policy, or a short line of praise. Two tables keyed by level make the choice, and the table of
 * leads is asked first. A level found in neither builds no panel.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logClick } from '@/platform/events';
import { ink } from '@/theme/ink';
import type { ShownCover } from '@/ui/covers';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Doubles as the switch between the two panels: a level listed here gets amounts and the link.
 * Both tables are Partial, so a lookup with an unknown level is typed as possibly undefined and
 * has to be checked.
 */
const leads: Partial<Record<string, string>> = {
  HIGH_RISK: 'Increase cover by',
  RISK: 'Increase cover by',
  NO_COVERAGE: 'Get cover of',
};
/**
 * Consulted only when the level has no lead, so a level added to both tables would never show its
 * praise.
 */
const praise: Partial<Record<string, string>> = {
  NO_RISK: "You're adequately insured",
  OVER_INSURED: 'You have excess coverage',
};

/** The advice for one kind of insurance. */
export function Advice({ kind, cover, screenName }: ShownCover & { screenName: string }) {
  const navigation = useNavigation();
  const { riskLevel = '', baseCoverRequiredString, extraCoverageRequiredString, topUpRequiredString } = cover;
  const lead = leads[riskLevel];
  // Health advice has two parts, a base cover and a top-up, where other kinds have a single extra
  // amount. With HIGH_RISK, a base of "5 L" and a top-up of "20 L", the panel reads "Increase
  // cover by ₹  5 L", "+", "Get super top up of ₹  20 L".
  const isHealth = kind.type === 'Health';

  if (!lead) {
    return (
      praise[riskLevel] && (
        <View style={styles.panel}>
          <TextComponent variant="DMSansSemiBold14" style={styles.praise}>
            {praise[riskLevel]}{' '}
          </TextComponent>
        </View>
      )
    );
  }

  // The event carries the screen name handed in by the caller, so presses can be told apart by the
  // kind of insurance.
  const addPolicy = () => {
    navigation.navigate('AddPolicy', { screen: 'Home' });
    logClick('Add Policy', screenName, 'NA');
  };
  return (
    <View style={styles.panel}>
      <View style={styles.lines}>
        <Line lead={lead} amount={isHealth ? baseCoverRequiredString : extraCoverageRequiredString} />
        {isHealth && (
          <>
            <TextComponent variant="DMSansSemiBold14" style={{ color: ink.good }}>
              +
            </TextComponent>
            <Line lead="Get super top up of" amount={topUpRequiredString} />
          </>
        )}
      </View>
      <TextComponent variant="DMSansSemiBold12" role="link" onPress={addPolicy} style={styles.link}>
        + Add policy
      </TextComponent>
    </View>
  );
}

/**
 * Nests the amount inside the lead's text so that the two wrap together as one sentence. A missing
 * or empty amount becomes a dash without the rupee sign.
 */
const Line = ({ lead, amount }: { lead: string; amount?: string }) => (
  <TextComponent variant="DMSansMedium12_4" style={{ color: ink.text }}>
    {lead}{' '}
    <TextComponent variant="DMSansSemiBold12" style={{ color: ink.good }}>
      {amount ? `₹  ${amount}` : '-'}
    </TextComponent>
  </TextComponent>
);

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ink.surface,
  },
  lines: { flexShrink: 1 },
  praise: { color: '#16B1FF' },
  link: { flexShrink: 0, paddingVertical: 12, color: ink.brand, textDecorationLine: 'underline' },
});
