import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { headerDecoration } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';

/** The light band at the top of a page. */
export const Top = ({ children }: { children: ReactNode }) => (
  <View style={styles.band}>
    <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  band: { borderBottomWidth: 1, borderColor: ink.line, backgroundColor: '#E6EEFE', overflow: 'hidden' },
  decoration: { position: 'absolute', top: 0, right: 0, width: 140, height: 100 },
});
