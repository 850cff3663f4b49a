import { StyleSheet } from 'react-native';
import type { VehicleRecord } from '@/api/types/motorClub';
import { BaseCard } from '@/ui/cards/BaseCard';
import { LabelledRows } from '../LabelledRows';
import { InsurerPlanLabel } from '../policies/labels';

interface PlanDetailCardAltProps {
  details: VehicleRecord;
  /** With owner, number and expiry, unless none of them is known. */
  basicUnkownInformation?: boolean;
}

/** Who insures a vehicle that comes in; nothing where that isn't known. */
export function PlanDetailCardAlt({ details, basicUnkownInformation }: PlanDetailCardAltProps) {
  const { insurerName, ownerName, insurancePolicyNumber, insurancePolicyExpiryDate } = details;
  const isKnown = Boolean(ownerName || insurancePolicyNumber || insurancePolicyExpiryDate);
  if (!insurerName || (basicUnkownInformation && !isKnown)) return null;
  return (
    <BaseCard variant="PORTFOLIO_CARD_NEW_MEDIUM" width="100%" style={styles.card}>
      <InsurerPlanLabel
        logoUrl={details.insurerImageUrl}
        companyName={insurerName}
        planName={details.insurancePolicyType || 'N/A'}
      />
      {basicUnkownInformation && (
        <LabelledRows
          rows={[
            ['Owner', ownerName],
            ['Policy number', insurancePolicyNumber],
            ['Expiry', insurancePolicyExpiryDate],
          ]}
        />
      )}
    </BaseCard>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, padding: 16 } });
