import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { Entering } from './Entering';

/** The buttons at the foot of a page, which come up once there is something to do. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Entering from={{ translateY: 100 }} duration={500} style={[styles.bar, { paddingBottom: bottom + 12 }]}>
      {children}
    </Entering>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: ink.onDark,
    boxShadow: '0px -2px 8px rgba(13, 36, 107, 0.12)',
  },
});
