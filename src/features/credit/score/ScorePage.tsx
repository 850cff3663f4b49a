import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { Header } from './Header';

/** A page about the credit score, which makes room for the keyboard. */
export const ScorePage = ({ children, ...header }: ComponentProps<typeof Header> & { children: ReactNode }) => (
  <AboveKeyboard style={styles.page}>
    <Header {...header} />
    {children}
  </AboveKeyboard>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ink.onDark } });
