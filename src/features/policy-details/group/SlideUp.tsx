import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetBody, type SheetBodyProps } from '../sheets/SheetBody';

interface SlideUpProps extends SheetBodyProps {
  /** Of the window's height, at most. */
  share: number;
}

/** A sheet as high as its list, up to a bound. */
export const SlideUp = ({ share, ...body }: SlideUpProps) => (
  <SheetLayer color="rgba(0, 0, 0, 0.9)" onClose={body.onClose} tapCloses>
    <View style={[styles.panel, { maxHeight: SIZES.height * share }]}>
      <SheetBody {...body} />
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
