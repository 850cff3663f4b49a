import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { ink } from '@/theme/ink';
import { SIZE_770 } from '@/theme/sizes';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from './DataFetchingCard';
import { cross } from './icons/kit';
import { SvgImage } from './SvgImage';
import { Touchable } from './Touchable';
import { TwoHeightSheet } from './TwoHeightSheet';

/**
 * A page with nothing but the video: a tap pauses it. Where the browser lets none begin with sound, it begins without.
 * It says when it can't be played.
 */
const player = (url: string) => `<body style="margin:0;background:#010918">
<video loop playsinline style="width:100vw;height:100vh;object-fit:contain"></video>
<script>
const video = document.querySelector('video');
video.onclick = () => (video.paused ? video.play() : video.pause());
video.onerror = () => window.ReactNativeWebView.postMessage('error');
video.src = ${JSON.stringify(url).replace(/</g, '\\u003c')};
video.play().catch(() => {
  video.muted = true;
  return video.play().catch(() => undefined);
});
</script></body>`;

const HEIGHT = Math.min(SIZE_770, SIZES.height * 0.9);

interface VideoSheetProps {
  /** Missing while it is on its way, and after a failure. */
  url: string | undefined;
  /** What a screen reader says for it. */
  label: string;
  loading?: boolean;
  /** For a caller that loads the address first. */
  retry?: () => void;
  onClose: () => void;
}

/** Plays a short video. */
export function VideoSheet({ url, label, loading = false, retry, onClose }: VideoSheetProps) {
  const [hasBroken, setHasBroken] = useState(false);
  const playAgain = () => {
    setHasBroken(false);
    retry?.();
  };

  const isPlaying = url && !hasBroken && !loading;
  return (
    <TwoHeightSheet heights={[HEIGHT, HEIGHT]} color="transparent" onClose={onClose}>
      <View style={[styles.page, isPlaying && styles.dark]}>
        {isPlaying ? (
          <WebPage
            source={{ html: player(url) }}
            scrolls={false}
            label={label}
            style={styles.video}
            onMessage={() => setHasBroken(true)}
          />
        ) : (
          <DataFetchingCard dataStatus={{ loading, hasError: !loading }} retryCall={playAgain} />
        )}
        <Touchable aria-label="Close" hitSlop={12} onPress={onClose} style={styles.close}>
          <SvgImage source={{ uri: cross(ink.onDark) }} style={styles.cross} />
        </Touchable>
      </View>
    </TwoHeightSheet>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  dark: { backgroundColor: '#010918' },
  video: { flex: 1 },
  close: {
    position: 'absolute',
    top: 30,
    left: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    // Stands out from the picture and from the band above it.
    backgroundColor: 'rgba(77, 89, 112, 0.9)',
  },
  cross: { width: 24, height: 24 },
});
