import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BackArrow } from '@/ui/icons/pictures';
import { SheetLayer } from '@/ui/SheetLayer';
import { SheetTitle } from '@/ui/SheetTitle';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';

interface LeadSheetProps {
  /** Without it there is no cross either. */
  title?: string;
  /** The cross, and the phone's back button. */
  onClose: () => void;
  /** The cross, where it does more than that button. */
  onCross?: () => void;
  /** Leads to the sheet before. */
  onBack?: () => void;
  /** Covers the screen behind the sheet. */
  color?: string;
  children: ReactNode;
}

/** A white sheet, as high as its content. Long content scrolls by itself. A tap beside the sheet does nothing. */
export function LeadSheet({ title, onClose, onCross = onClose, onBack, color, children }: LeadSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SheetLayer color={color} onClose={onClose}>
      <View role="dialog" aria-label={title} style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
        {!!title && (
          <View style={styles.header}>
            {onBack && (
              <Touchable aria-label="Back" hitSlop={4} onPress={onBack} style={styles.back}>
                <SvgImage source={{ uri: BackArrow(ink.text) }} style={styles.arrow} />
              </Touchable>
            )}
            <View style={styles.title}>
              <SheetTitle title={title} onClose={onCross} />
            </View>
          </View>
        )}
        {children}
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height * 0.9,
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFF',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  back: { padding: 8, borderRadius: 20, backgroundColor: '#F7F8F8' },
  arrow: { width: 24, height: 24 },
  title: { flex: 1 },
});
