import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

interface NothingProps {
  picture: string;
  title: string;
  text: string;
  /** The way on, where there is one. */
  children?: ReactNode;
}

/** In place of an empty list. */
export const Nothing = ({ picture, title, text, children }: NothingProps) => (
  <View style={styles.box}>
    <SvgImage source={{ uri: picture }} style={styles.picture} />
    <TextComponent variant="DMSansSemiBold20" role="status" style={styles.title}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansMedium14" numberOfLines={3} style={styles.text}>
      {text}
    </TextComponent>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 24 },
  picture: { width: '100%', height: 146, borderRadius: 20, overflow: 'hidden', marginBottom: 8 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: '#374257' },
});
