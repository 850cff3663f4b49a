import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { cross } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface VerifySheetProps {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A sheet with its title and a way to close it. */
export const VerifySheet = ({ title, onClose, children }: VerifySheetProps) => (
  <BottomSheet onClose={onClose}>
    <View style={styles.head}>
      <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <Touchable aria-label="Close" hitSlop={8} onPress={onClose}>
        <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
      </Touchable>
    </View>
    {children}
  </BottomSheet>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, color: ink.text },
  cross: { width: 24, height: 24 },
});
