import { StyleSheet, View } from 'react-native';
import type { AccessKeyPolicy } from '@/api/types/accessKey';
import { frequencyMapping } from '@/common/rules/formatting';
import { capitalised } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { InsurerLine } from '@/ui/InsurerLine';
import { Pill } from '@/ui/Pill';
import { ProfileImg } from '@/ui/ProfileImage';
import { TextComponent } from '@/ui/TextComponent';
import { TickBox } from '../TickBox';

const statusColors = {
  good: { color: ink.good, backgroundColor: '#DDEEE3' },
  lapsed: { color: ink.danger, backgroundColor: '#FDE5E2' },
};
const frequencyColors = { color: ink.brand, backgroundColor: '#D1E0FC' };

function numberOf({ isGroupPolicy, policyNumber, certificateNumber, cardNumber }: AccessKeyPolicy) {
  if (!isGroupPolicy) return `Policy no. - ${policyNumber || 'NA'}`;
  return certificateNumber ? `Certificate no. - ${certificateNumber}` : `Card no. - ${cardNumber || 'NA'}`;
}

export interface PolicyChoiceProps {
  policy: AccessKeyPolicy;
  owner: { name?: string; photoLink?: string | null };
  isSelected: boolean;
  onToggle: () => void;
}

/** A policy that can be shared; only its box takes a tap. */
export function PolicyChoice({ policy, owner, isSelected, onToggle }: PolicyChoiceProps) {
  const { isGroupPolicy, insurerDetails, policyStatus, paymentFrequency } = policy;
  const kind = isGroupPolicy ? policy.groupProductTypeDisplayName : policy.subCategoryName;
  const insurer = insurerDetails?.name || 'NA';
  return (
    <View
      role="group"
      aria-label={`${insurer} ${policy.planName ?? ''}`}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View style={[styles.row, styles.number]}>
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.numberText}>
          {numberOf(policy)}
        </TextComponent>
        <Pill text={kind || 'NA'} />
      </View>
      <View style={[styles.row, styles.body]}>
        <InsurerLine insurer={{ ...insurerDetails, name: insurer }} numberOfLines={1}>
          <DisplayPlanName categoryName={policy.categoryName} Policy={policy} />
        </InsurerLine>
        <TickBox label={`Share ${policy.policyNumber ?? insurer}`} isTicked={isSelected} onPress={onToggle} />
      </View>
      <View style={[styles.row, styles.states]}>
        {isGroupPolicy ? (
          <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.numberText}>
            {policy.corporateName || 'N/A'}
          </TextComponent>
        ) : (
          <>
            {!!policyStatus && (
              <Pill
                text={capitalised(policyStatus)}
                colors={policyStatus === 'lapsed' ? statusColors.lapsed : statusColors.good}
              />
            )}
            {!!paymentFrequency && (
              <Pill text={capitalised(frequencyMapping(paymentFrequency) ?? '')} colors={frequencyColors} />
            )}
          </>
        )}
      </View>
      <View style={[styles.row, styles.owner]}>
        <ProfileImg uri={owner.photoLink} size={16} />
        <TextComponent variant="DMSansMedium12" numberOfLines={1} style={styles.ownerName}>
          {owner.name}
        </TextComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: '#E4E9F2', borderRadius: 12, backgroundColor: ink.onDark, overflow: 'hidden' },
  selected: { borderColor: ink.brand },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  number: { paddingVertical: 8, borderBottomWidth: 1, borderColor: '#E4E9F2' },
  numberText: { flex: 1, color: ink.muted },
  body: { paddingVertical: 12 },
  states: { minHeight: 22, paddingBottom: 12 },
  owner: { justifyContent: 'center', paddingVertical: 6, backgroundColor: '#F6F7FA' },
  ownerName: { flexShrink: 1, color: ink.text, textTransform: 'capitalize' },
});
