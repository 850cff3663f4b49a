import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { PolicyChoice, type PolicyChoiceProps } from './PolicyChoice';

interface PolicyRowProps extends Omit<PolicyChoiceProps, 'onToggle'> {
  /** The kind of insurance, above its first policy. */
  heading: string | undefined;
  onToggle: (ids: PolicyChoiceProps['policy']['policyId'][]) => void;
}

/** Memoised by hand, because the list asks for all its rows anew whenever one is ticked. */
export const PolicyRow = memo(function PolicyRow({ heading, policy, onToggle, ...card }: PolicyRowProps) {
  return (
    <View style={styles.row}>
      {heading !== undefined && (
        <View style={styles.heading}>
          <View style={styles.line} />
          <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.muted}>
            {heading}
          </TextComponent>
          <View style={styles.line} />
        </View>
      )}
      <PolicyChoice {...card} policy={policy} onToggle={() => policy.policyId && onToggle([policy.policyId])} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: ink.line },
  muted: { color: ink.muted },
});
