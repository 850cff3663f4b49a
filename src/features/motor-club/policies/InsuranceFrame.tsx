import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { InsuranceStatusHeader, type InsuranceStatusHeaderProps, PINK } from './labels';

interface InsuranceFrameProps extends InsuranceStatusHeaderProps {
  /** Takes the touches beside the content. */
  ground?: ReactNode;
  children: ReactNode;
}

/** The card of a vehicle's insurance, red when something has to be done. */
export const InsuranceFrame = ({ ground, children, ...status }: InsuranceFrameProps) => (
  <BaseCard variant="PORTFOLIO_CARD_MEDIUM" width="100%" style={[styles.card, status.isRed && styles.red]}>
    {status.isRed && <LinearGradient colors={['#FFF1F2', '#FFFFFF']} style={StyleSheet.absoluteFill} />}
    {ground}
    <View style={styles.status}>
      <InsuranceStatusHeader {...status} />
    </View>
    {children}
  </BaseCard>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ink.line, backgroundColor: '#FFFFFF' },
  red: { borderColor: PINK },
  status: { pointerEvents: 'none' },
});
