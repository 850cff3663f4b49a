import { StyleSheet } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { BaseCard } from '@/ui/cards/BaseCard';
import { LabelledRows } from '../LabelledRows';
import { InsurerPlanLabel } from '../policies/labels';

/** The insurer of a new vehicle. Empty if neither the policy's owner nor its number nor its end is known. */
export function PlanDetailCardAlt({ details }: { details: VehicleRecord }) {
  const { insurerName, ownerName, insurancePolicyNumber, insurancePolicyExpiryDate } = details;
  if (!insurerName || !(ownerName || insurancePolicyNumber || insurancePolicyExpiryDate)) return null;
  return (
    <BaseCard variant="PORTFOLIO_CARD_NEW_MEDIUM" width="100%" style={styles.card}>
      <InsurerPlanLabel
        logoUrl={details.insurerImageUrl}
        companyName={insurerName}
        planName={details.insurancePolicyType}
      />
      <LabelledRows
        rows={[
          ['Owner', ownerName],
          ['Policy number', insurancePolicyNumber],
          ['Expiry', insurancePolicyExpiryDate],
        ]}
      />
    </BaseCard>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, padding: 16 } });
