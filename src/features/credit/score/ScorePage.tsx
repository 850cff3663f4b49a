import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { Header } from './Header';

/** A page about the credit score, which makes room for the keyboard. */
export const ScorePage = ({ children, ...header }: ComponentProps<typeof Header> & { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
    <Header {...header} />
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ink.onDark } });
