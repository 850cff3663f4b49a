import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { Entering, type Entry } from './Entering';
import { Exit } from './Leaving';

const below: Entry = { translateY: 100 };

/**
 * The buttons at the foot of a page, which come up once there is something to do. In a `Leaving` of 500 ms they go down
 * again.
 */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const isLeaving = !!useContext(Exit);
  return (
    <Entering
      from={below}
      to={below}
      duration={500}
      style={[styles.bar, { paddingBottom: bottom + 12 }, isLeaving && styles.leaving]}
    >
      {children}
    </Entering>
  );
}

const styles = StyleSheet.create({
  /** The page fills its place at once. */
  leaving: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: ink.onDark,
    boxShadow: '0px -2px 8px rgba(13, 36, 107, 0.12)',
  },
});
