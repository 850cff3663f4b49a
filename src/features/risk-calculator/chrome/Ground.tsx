import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { darkGround, darkGroundLit } from '@/assets/common/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';

/** The dark page that all of the calculator stands on. */
export function Ground({ isLit = false, children }: { isLit?: boolean; children: ReactNode }) {
  useWhiteStatusIcons();
  return (
    <View style={styles.page}>
      <SvgImage source={{ uri: isLit ? darkGroundLit : darkGround }} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#000' } });
