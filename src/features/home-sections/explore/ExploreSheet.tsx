import { useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { ExploreTileView } from './ExploreTileView';
import type { ExploreGroup } from './tiles';

const TILE = Math.max((SIZES.width - 48) / 4, 72);

type ExploreSheetProps = { isVisible: boolean; onClose: () => void; groups: ExploreGroup[] };

/** Every feature of the app, in its group. */
export function ExploreSheet({ isVisible, onClose, groups }: ExploreSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const wasAtTop = useRef(false);
  if (!isVisible) return null;

  // Pulled down beyond its top, it closes.
  const closeAtTop: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    if (wasAtTop.current && nativeEvent.contentOffset.y <= 0) onClose();
  };

  return (
    <SheetLayer onClose={onClose} tapCloses>
      <View style={[styles.sheet, { maxHeight: SIZES.height - top - 65 }]}>
        <Touchable aria-label="Close" onPress={onClose} style={styles.strip}>
          <View style={styles.handle} />
        </Touchable>
        <ScrollView
          showsVerticalScrollIndicator={false}
          bounces={false}
          scrollEventThrottle={16}
          onScroll={(event) => {
            closeAtTop(event);
            wasAtTop.current = event.nativeEvent.contentOffset.y <= 0;
          }}
          onScrollEndDrag={closeAtTop}
          contentContainerStyle={{ paddingBottom: bottom + 24 }}
        >
          <View role="heading" style={styles.header}>
            <TextComponent variant="PoppinSemiBold12" style={styles.text}>
              Explore
            </TextComponent>
            <TextComponent variant="PoppinBold16" style={styles.text}>
              Vantiro
            </TextComponent>
          </View>
          <View style={styles.groups}>
            {groups.map(({ heading, tiles }) => (
              <View key={heading} style={styles.group}>
                <TextComponent variant="PoppinSemiBold12" role="heading" style={styles.text}>
                  {heading}
                </TextComponent>
                <View style={styles.row}>
                  {tiles.map((tile) => (
                    <ExploreTileView
                      key={tile.title}
                      tile={tile}
                      onPressed={onClose}
                      width={TILE}
                      iconSize={Math.min(72, TILE - 8)}
                      cardStyle={styles.card}
                    />
                  ))}
                </View>
              </View>
            ))}
          </View>
        </ScrollView>
      </View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#FFF',
  },
  strip: { alignItems: 'center', paddingVertical: 12 },
  handle: { width: 48, height: 4, borderRadius: 2, backgroundColor: ink.line },
  header: { height: 50, alignItems: 'center' },
  text: { color: ink.text },
  groups: { gap: 24, paddingHorizontal: 12 },
  group: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  card: { height: TILE, borderRadius: 16, backgroundColor: ink.surface },
});
