import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetBody } from '../sheets/SheetBody';

interface SlideUpProps {
  title: string;
  /** Of the window's height, at most. */
  share: number;
  onClose: () => void;
  children: ReactNode;
}

/** A sheet as high as its list, up to a bound. */
export const SlideUp = ({ title, share, onClose, children }: SlideUpProps) => (
  <SheetLayer color="rgba(0, 0, 0, 0.9)" onClose={onClose} tapCloses>
    <View style={[styles.panel, { maxHeight: SIZES.height * share }]}>
      <SheetBody title={title} onClose={onClose}>
        {children}
      </SheetBody>
    </View>
  </SheetLayer>
);

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
});
