import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { notSelected, selected } from '@/assets/common/pictures';
import type { Id } from '@/common/records/values';
import { policyFigures } from '@/common/rules/figures';
import { hasEnded, isActive } from '@/common/rules/review';
import { ink } from '@/theme/ink';
import { DisplayPlanName } from '@/ui/DisplayPlanName';
import { FigureBoxes } from '@/ui/figures';
import { InsurerLine } from '@/ui/InsurerLine';
import { pencil } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { isUpcoming, type ListedPolicy } from '../listedPolicies';

function statusOf(policy: Policy) {
  if (isActive(policy)) return { label: 'Active', color: '#077251', backgroundColor: '#E7F9F2' };
  if (hasEnded(policy)) return { label: 'Inactive', color: '#9096A6', backgroundColor: '#F2F2F2' };
  return policy.status === 'upcoming'
    ? { label: 'Upcoming', color: '#010918', backgroundColor: '#D3DEFF' }
    : { label: 'Upcoming', color: '#1E56FF', backgroundColor: '#E7F9F2' };
}

interface ReviewCardProps {
  item: ListedPolicy;
  isSelected: boolean;
  onToggle: (id: Id) => void;
  onEdit: (item: ListedPolicy) => void;
}

/** A found policy to be assigned to its owner. There may be hundreds, so a tick redraws only one card. */
export const ReviewCard = memo(function ReviewCard({ item, isSelected, onToggle, onEdit }: ReviewCardProps) {
  const { policy, categoryName } = item;
  const canBeSelected = !isUpcoming(item);
  const choice = isSelected ? 'Policy selected' : 'Select policy';
  const { cover, premium } = policyFigures(policy, categoryName);
  const { label, ...colors } = statusOf(policy);
  return (
    <View style={[styles.card, isSelected && canBeSelected && styles.chosen]}>
      <View style={styles.top}>
        <TextComponent variant="DMSansSemiBold10" style={styles.category}>
          {categoryName}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.number}>
          Policy no. - {policy.policyNumber}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold10" style={[styles.status, colors]}>
          {label}
        </TextComponent>
      </View>
      <View style={styles.insurer}>
        <InsurerLine insurer={policy.insurerDetails} logo={{ isRound: true, missing: 'No logo' }}>
          <DisplayPlanName categoryName={categoryName} Policy={policy} />
        </InsurerLine>
        <Touchable
          aria-label={`Edit ${policy.policyNumber ?? 'policy'}`}
          hitSlop={8}
          onPress={() => onEdit(item)}
          style={styles.edit}
        >
          <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.pencil} />
        </Touchable>
      </View>
      <FigureBoxes figures={[cover, premium]} />
      {canBeSelected && (
        <Touchable
          role="checkbox"
          aria-checked={isSelected}
          aria-label={`${choice} ${policy.policyNumber ?? ''}`}
          onPress={() => onToggle(policy.policyId)}
          style={styles.select}
        >
          <TextComponent variant="DMSansSemiBold14" style={{ color: isSelected ? '#1E56FF' : '#9096A6' }}>
            {choice}
          </TextComponent>
          <SvgImage source={{ uri: isSelected ? selected : notSelected() }} style={styles.mark} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  chosen: { borderColor: ink.brand },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: '#DDE0EE',
  },
  category: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 10,
    color: ink.muted,
  },
  number: { flex: 1, color: ink.muted },
  status: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 10, overflow: 'hidden' },
  insurer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  edit: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#E6EEFE',
  },
  pencil: { width: 18, height: 18 },
  select: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: -4,
    paddingTop: 12,
    paddingBottom: 4,
    borderTopWidth: 1,
    borderColor: '#EBEEF5',
  },
  mark: { width: 22, height: 22 },
});
