import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { HeaderBand } from '@/ui/HeaderBand';

/** The light band at the top of a page. */
export const Top = ({ children }: { children: ReactNode }) => <HeaderBand style={styles.band}>{children}</HeaderBand>;

const styles = StyleSheet.create({
  band: { borderBottomWidth: 1, borderColor: ink.line, backgroundColor: '#E6EEFE' },
});
