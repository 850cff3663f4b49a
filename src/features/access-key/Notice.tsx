import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface NoticeProps {
  /** An address, or something that moves. */
  picture: ReactNode;
  title: string;
  text: string;
  /** The way on. */
  children?: ReactNode;
}

/** In the place of a list that has nothing to show. */
export const Notice = ({ picture, title, text, children }: NoticeProps) => (
  <View style={styles.notice}>
    {typeof picture === 'string' ? <SvgImage source={{ uri: picture }} style={styles.picture} /> : picture}
    <TextComponent variant="DMSansSemiBold18" role="heading" style={styles.title}>
      {title}
    </TextComponent>
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      {text}
    </TextComponent>
    {children}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: 200, height: 140 },
  title: { textAlign: 'center', color: ink.text },
  text: { textAlign: 'center', color: ink.muted },
});
