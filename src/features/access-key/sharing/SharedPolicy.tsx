import { StyleSheet, View } from 'react-native';
import type { AccessKeyPolicy } from '@/api/types/accessKey';
import { minusRing } from '@/assets/icons';
import { capitalised } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { InsurerLine } from '@/ui/InsurerLine';
import { Pill } from '@/ui/Pill';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const statusColors: Record<string, { color: string; backgroundColor: string }> = {
  inforce: { color: 'rgba(14, 178, 110, 1)', backgroundColor: 'rgba(221, 238, 227, 1)' },
  lapsed: { color: 'rgba(241, 81, 57, 1)', backgroundColor: 'rgba(253, 229, 226, 1)' },
  'paid up': { color: 'rgba(30, 86, 255, 1)', backgroundColor: 'rgba(237, 241, 253, 1)' },
};
const unknownStatus = { color: ink.text, backgroundColor: '#F5CACA' };

interface SharedPolicyProps {
  policy: AccessKeyPolicy;
  isResting?: boolean;
  onRemove: () => void;
}

/** A policy that the member can see, or is going to see. */
export function SharedPolicy({ policy, isResting, onRemove }: SharedPolicyProps) {
  const { insurerDetails, planName, policyNumber, policyStatus } = policy;
  const name = policy.name || insurerDetails?.name || 'NA';
  return (
    <View role="group" aria-label={`${name} ${planName ?? ''}`} style={styles.card}>
      <View style={styles.row}>
        <Touchable
          aria-label={`Remove ${policyNumber ?? name}`}
          hitSlop={10}
          disabled={isResting}
          onPress={onRemove}
          style={isResting && styles.resting}
        >
          <SvgImage source={{ uri: minusRing(ink.danger) }} style={styles.icon} />
        </Touchable>
        <InsurerLine insurer={{ name, logo: policy.logo || insurerDetails?.logo }} numberOfLines={1}>
          <TextComponent variant="DMSansRegular12" numberOfLines={2} style={styles.muted}>
            {planName || 'NA'}
          </TextComponent>
        </InsurerLine>
        <Pill text={capitalised(policyStatus || 'NA')} colors={statusColors[policyStatus ?? ''] ?? unknownStatus} />
      </View>
      <TextComponent variant="DMSansMedium12" numberOfLines={1} style={[styles.muted, styles.number]}>
        {`Policy number: ${policyNumber ?? ''}`}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: ink.onDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  resting: { opacity: 0.4 },
  icon: { width: 24, height: 24 },
  muted: { color: ink.muted },
  /** Under the insurer's logo. */
  number: { marginLeft: 36 },
});
