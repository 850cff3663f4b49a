import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { FirmRow, type FirmRowProps } from '../FirmRow';

interface SummaryCardProps {
  /** Across the top of the card. */
  band?: ReactNode;
  firm: FirmRowProps;
  /** Rows with labels. */
  children: ReactNode;
  onOpen: () => void;
}

/** The first card of a policy's page: the insurer, the main facts, and the button to all details. */
export const SummaryCard = ({ band, firm, children, onOpen }: SummaryCardProps) => (
  <View style={styles.card}>
    {band}
    <View style={styles.content}>
      <FirmRow missingLogo="No logo" {...firm} />
      <View style={styles.rule} />
      <View style={styles.rows}>{children}</View>
      <PrimaryAltButton title="View policy details" onPress={onOpen} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    backgroundColor: ink.onDark,
    boxShadow: '0px 2px 8px rgba(122, 157, 237, 0.16)',
    overflow: 'hidden',
  },
  content: { gap: 12, padding: 12 },
  rule: { height: 1, backgroundColor: ink.line },
  rows: { gap: 8, marginBottom: 4 },
});
