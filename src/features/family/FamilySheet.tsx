import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { Fields } from '@/ui/Fields';
import { type FormHandle, FormScroll } from '@/ui/FormScroll';
import { cross } from '@/ui/icons/kit';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface FamilySheetProps {
  title: string;
  /** Called by the cross. */
  onClose: () => void;
  /** Called by the back button, if that does less than the cross. */
  onBack?: () => void;
  /** Two thirds of the screen at most. */
  isLow?: boolean;
  titleLines?: number;
  children: ReactNode;
}

/** The white sheet of all the family's steps: a title, a cross, and a `SheetStep`. */
export function FamilySheet({ title, onClose, onBack = onClose, isLow, titleLines = 1, children }: FamilySheetProps) {
  const { top } = useSafeAreaInsets();
  return (
    <SheetLayer onClose={onBack}>
      <View role="dialog" aria-label={title} style={[styles.sheet, { marginTop: top }, isLow && styles.low]}>
        <View style={styles.header}>
          <TextComponent variant="DMSansSemiBold20" role="heading" numberOfLines={titleLines} style={styles.title}>
            {title}
          </TextComponent>
          <Touchable aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
          </Touchable>
        </View>
        {children}
      </View>
    </SheetLayer>
  );
}

interface SheetStepProps {
  children: ReactNode;
  footer?: ReactNode;
  isSaving?: boolean;
  form?: RefObject<FormHandle | null>;
}

/** The content of a step, which scrolls, and below it the buttons, which stay in sight. */
export function SheetStep({ children, footer, isSaving = false, form }: SheetStepProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <FormScroll ref={form} style={styles.scroll}>
        <Fields isSaving={isSaving} style={styles.content}>
          {children}
        </Fields>
      </FormScroll>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>{footer}</View>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    maxHeight: SIZES.height - 60,
    paddingTop: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
  },
  low: { maxHeight: SIZES.height / 1.5 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  title: { flex: 1, color: ink.text },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#F7F8F8',
  },
  cross: { width: 24, height: 24 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 16, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
  footer: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
