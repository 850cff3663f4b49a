import { StyleSheet } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { getVehicleDisplayName } from '@/common/rules/formatting';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

export interface DisplayPlanNameProps {
  categoryName: string | undefined;
  Policy: Pick<Policy, 'planName' | 'subCategoryName' | 'vehicleRegistrationNumber' | 'motor'>;
  /** Dark, and as many lines as it needs. */
  isWhole?: boolean;
  /** A longer plan name is cut. */
  longest?: number;
}

/** Distinguishes policies of the same insurer: the vehicle, or the plan. */
export function planLines(categoryName: string | undefined, policy: DisplayPlanNameProps['Policy'], longest = 60) {
  if (categoryName !== 'Motor') return [cutText(policy.planName, longest) || 'N/A'];
  const { updatedRegistrationNumber, updateMake: make, updateModel: model } = policy.motor ?? {};
  const known = [updatedRegistrationNumber, getVehicleDisplayName({ make, model }).trim()].filter(Boolean);
  if (known.length) return known;
  return [`${policy.subCategoryName ?? ''} Registration - ${policy.vehicleRegistrationNumber || 'Not available'}`];
}

/** The line below the insurer's name. */
export const DisplayPlanName = ({ categoryName, Policy, isWhole, longest }: DisplayPlanNameProps) =>
  planLines(categoryName, Policy, longest).map((line) => (
    <TextComponent
      key={line}
      variant="DMSansRegular12"
      numberOfLines={isWhole ? undefined : 1}
      style={isWhole ? styles.dark : styles.grey}
    >
      {line}
    </TextComponent>
  ));

const styles = StyleSheet.create({
  grey: { color: ink.muted },
  dark: { color: ink.text },
});
