import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';

export interface LogoProps {
  uri: string | null | undefined;
  /** Of the frame around it. */
  size?: number;
  /** Stands in the frame while there is no picture; without it that is empty. */
  missing?: 'No logo';
}

/** The logo of an insurer or an employer, in its frame. */
export function Logo({ uri, size = 48, missing }: LogoProps) {
  const [failed, setFailed] = useState<string>();
  const fail = () => setFailed(uri ?? undefined);

  const content = () => {
    if (!uri || uri === failed) {
      return (
        missing && (
          <TextComponent variant="DMSansRegular10" style={styles.missing}>
            {missing}
          </TextComponent>
        )
      );
    }
    if (uri.endsWith('.svg') || uri.startsWith('data:image/svg')) {
      return <SvgImage source={{ uri }} onError={fail} style={styles.fill} />;
    }
    return <Image source={{ uri }} resizeMode="contain" onError={fail} style={styles.fill} />;
  };
  return <View style={[styles.frame, { width: size, height: size }]}>{content()}</View>;
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
  missing: { textAlign: 'center', color: ink.muted },
});
