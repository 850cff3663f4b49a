import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type InertProps = { children: ReactNode; when: boolean };

/** A layer of the window. While it is inert it can be seen, and no screen reader enters it. */
export const Inert = ({ children, when }: InertProps) => (
  <View aria-hidden={when} style={styles.layer}>
    {children}
  </View>
);

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
