import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { COMING } from '../details/Ways';

export interface SheetBodyProps {
  title: string;
  /** The text isn't available yet, and "Coming soon..." stands in its place. */
  isComing?: boolean;
  onClose: () => void;
  children?: ReactNode;
}

/** The inside of a sheet: the title, the cross, and below them content that scrolls. */
export function SheetBody({ title, isComing, onClose, children }: SheetBodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.body}>
      <View style={styles.header}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          {title}
        </TextComponent>
        <Touchable aria-label="Close" hitSlop={12} onPress={onClose}>
          <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
        </Touchable>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {children}
        {isComing && (
          <TextComponent variant="DMSansMedium14" style={styles.coming}>
            {COMING}
          </TextComponent>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  title: { flexShrink: 1, color: ink.text },
  cross: { width: 24, height: 24 },
  coming: { color: ink.muted },
  content: { gap: 12, paddingTop: 4, paddingHorizontal: 16 },
});
