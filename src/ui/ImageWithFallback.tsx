import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Drawing } from './drawing';
import { SvgImage } from './SvgImage';
import { isSvgAddress } from './svg/markup';

export type ImageWithFallbackProps = {
  /** Drawn when there is no address, and when the picture can't be had. */
  Fallback?: Drawing;
  uri?: string | null;
  renderToHardwareTextureAndroid?: boolean;
};

/** A logo or photo that fills its parent. */
export function ImageWithFallback({ Fallback, uri, renderToHardwareTextureAndroid = true }: ImageWithFallbackProps) {
  const [failedUri, setFailedUri] = useState<string>();
  const fail = () => setFailedUri(uri ?? undefined);

  const picture = () => {
    if (!uri || uri === failedUri) return Fallback && <Fallback style={styles.fallback} />;
    if (isSvgAddress(uri)) {
      return (
        <SvgImage
          source={{ uri }}
          style={styles.fill}
          containerStyle={styles.fill}
          onError={fail}
          renderToHardwareTextureAndroid={renderToHardwareTextureAndroid}
        />
      );
    }
    return <Image source={{ uri }} style={[styles.fill, styles.round]} progressiveRenderingEnabled onError={fail} />;
  };

  return <View style={[styles.fill, styles.round, styles.centred]}>{picture()}</View>;
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  round: { borderRadius: 30 },
  centred: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  fallback: { maxWidth: '100%', maxHeight: '90%' },
});
