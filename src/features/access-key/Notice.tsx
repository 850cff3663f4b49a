import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

interface NoticeProps {
  /** A picture's address, or an animation. */
  picture: ReactNode;
  title: string;
  text: string;
  /** A button. */
  children?: ReactNode;
}

/** Stands in place of an empty list. */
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
