import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import type { Drawing } from './drawing';
import { SvgImage } from './SvgImage';
import { isSvgAddress } from './svg/markup';
import { TextComponent } from './TextComponent';

export interface LogoProps {
  uri: string | null | undefined;
  /** The size of the frame around the logo. */
  size?: number;
  isRound?: boolean;
  /** Stands in the frame while there is no picture; without it that is empty. */
  missing?: 'No logo' | Drawing;
}

/** The logo of an insurer or an employer, in its frame. */
export function Logo({ uri, size = 48, isRound, missing: Missing }: LogoProps) {
  const [failed, setFailed] = useState<string>();
  const fail = () => setFailed(uri ?? undefined);

  const content = () => {
    if (!uri || uri === failed) {
      if (typeof Missing !== 'string') return Missing && <Missing style={styles.fill} />;
      return (
        <TextComponent variant="DMSansRegular10" style={styles.missing}>
          {Missing}
        </TextComponent>
      );
    }
    if (isSvgAddress(uri)) return <SvgImage source={{ uri }} onError={fail} style={styles.fill} />;
    return <Image source={{ uri }} resizeMode="contain" onError={fail} style={styles.fill} />;
  };
  return (
    <View style={[styles.frame, { width: size, height: size }, isRound && [styles.round, { borderRadius: size / 2 }]]}>
      {content()}
    </View>
  );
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
  // Its corners would be cut off.
  round: { padding: 4 },
  fill: { width: '100%', height: '100%' },
  missing: { textAlign: 'center', color: ink.muted },
});
