import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { SvgImage } from '@/ui/SvgImage';
import { useSeen } from '@/ui/useSeen';
import { sourcePictures } from './syncLook';

const SIZE = 54;

type SourceIconsProps = {
  sources: string[];
  /** How the import went, the same on every icon. */
  badge: string | undefined;
};

/** Where the policies of an import come from: one icon at a time, in turn. */
export function SourceIcons({ sources, badge }: SourceIconsProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const shown = useRef(0);
  const turn = useEffectEvent(() => {
    shown.current = (shown.current + 1) % sources.length;
    strip.current?.scrollTo({ y: shown.current * SIZE, animated: true });
  });
  const hasMore = sources.length > 1;
  const isTurning = useSeen() && hasMore;

  useEffect(() => {
    if (!isTurning) return;
    const timer = setInterval(turn, 3000);
    return () => clearInterval(timer);
  }, [isTurning]);

  return (
    <ScrollView
      ref={strip}
      pagingEnabled
      nestedScrollEnabled
      scrollEnabled={hasMore}
      showsVerticalScrollIndicator={false}
      style={styles.box}
    >
      {sources.map((source, index) => (
        <View key={`${source}_${index}`} style={styles.icon}>
          <SvgImage source={{ uri: sourcePictures[source] }} style={styles.icon} />
          {badge && sourcePictures[source] && <SvgImage source={{ uri: badge }} style={styles.badge} />}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0, width: SIZE, height: SIZE },
  icon: { width: SIZE, height: SIZE },
  badge: { position: 'absolute', right: 5, bottom: 5, width: 18, height: 18 },
});
