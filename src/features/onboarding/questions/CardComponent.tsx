import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS, SIZES } from '@/theme/theme';
import { user } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

type Place = { scale: number; x: number; y: number };

/** Where the three cards stand in each view, the one at the back first, which holds the others. */
const views = {
  whole: [
    { scale: 1.05, x: 0, y: 5 },
    { scale: 1, x: 0, y: 3 },
    { scale: 1, x: 0, y: 0 },
  ],
  policyType: [
    { scale: 1.5, x: 60, y: -6 },
    { scale: 1.1, x: 5, y: -1 },
    { scale: 0.9, x: -20, y: 10 },
  ],
  policyNumber: [
    { scale: 1.3, x: -32, y: 24 },
    { scale: 1, x: -5, y: -20 },
    { scale: 1.3, x: -32, y: 24 },
  ],
  personalDetails: [
    { scale: 1.8, x: 105, y: 75 },
    { scale: 1.1, x: -30, y: -30 },
    { scale: 0.9, x: -10, y: -10 },
  ],
} satisfies Record<string, [Place, Place, Place]>;

/** After the count was looked at, the front card follows the one at the back. */
const wholeAfterCount: [Place, Place, Place] = [views.whole[0], views.whole[1], { scale: 1, x: 0, y: 5 }];

const ZOOM_AFTER = 1000;
const WHOLE_AFTER = 2000;
const spring = { damping: 20, stiffness: 90, mass: 1, isInteraction: false, useNativeDriver: true };

const types = ['Life/Term', 'Health', 'Motor', 'Others'];
const counts: Partial<Record<string, string>> = { 1: '1', 3: '2-3', 5: '4-5', 6: '6+' };

type CardComponentProps = {
  /** The part to zoom in on: "policyType", "policyNumber" or "personalDetails". */
  zoomType: string;
  selectedOptions: string[];
  policyNumber?: number | string;
  userName?: string;
  userDob?: string;
};

/** A policy card that fills in while the user answers, and brings forward what is being asked. */
export function CardComponent({
  zoomType,
  selectedOptions,
  policyNumber,
  userName = '',
  userDob = '',
}: CardComponentProps) {
  const [layers] = useState(() =>
    views.whole.map(() => ({ scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) })),
  );
  const zoomed = useRef('');

  const move = (places: Place[]) => {
    const steps = layers.flatMap(({ scale, x, y }, at) => [
      Animated.spring(scale, { toValue: places[at]!.scale, ...spring }),
      Animated.spring(x, { toValue: places[at]!.x, ...spring }),
      Animated.spring(y, { toValue: places[at]!.y, ...spring }),
    ]);
    Animated.parallel(steps).start();
  };
  const resetZoom = () => move(zoomed.current === 'policyNumber' ? wholeAfterCount : views.whole);
  const handleZoomIn = () => {
    zoomed.current = zoomType;
    if (Object.hasOwn(views, zoomType)) move(views[zoomType as keyof typeof views]);
  };

  useEffect(() => {
    resetZoom();
    const timer = setTimeout(handleZoomIn, ZOOM_AFTER);
    return () => clearTimeout(timer);
  }, [zoomType]);

  useEffect(() => {
    if (!userName || !userDob) return;
    const timer = setTimeout(resetZoom, WHOLE_AFTER);
    return () => clearTimeout(timer);
  }, [userName, userDob]);

  const [back, middle, front] = layers.map(({ scale, x, y }) => ({
    transform: [{ scale }, { translateX: x }, { translateY: y }],
  }));
  const isSelected = (type: string) => selectedOptions.includes(type) || selectedOptions.includes(type.toLowerCase());
  const hasDetails = zoomType === 'personalDetails';

  return (
    <View aria-hidden style={styles.panel}>
      <Animated.View style={[styles.card, styles.back, back]}>
        <Animated.View style={[styles.card, styles.middle, middle]}>
          <Animated.View style={[styles.card, styles.front, front]}>
            <View style={styles.header}>
              <View style={styles.profile}>
                <SvgImage source={{ uri: user(ink.brand) }} style={styles.person} />
              </View>
              <View style={styles.lines}>
                {hasDetails && userName ? (
                  <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.dark}>
                    {userName}
                  </TextComponent>
                ) : (
                  <View style={styles.bar} />
                )}
                {hasDetails && userDob ? (
                  <TextComponent variant="DMSansMedium10" style={styles.grey}>
                    {userDob}
                  </TextComponent>
                ) : (
                  <View style={[styles.bar, styles.shortBar]} />
                )}
              </View>
              <View style={styles.count}>
                <View style={styles.badge}>
                  <TextComponent variant="DMSansSemiBold12" style={styles.blue}>
                    {counts[policyNumber ?? ''] ?? '-'}
                  </TextComponent>
                </View>
                <TextComponent variant="DMSansRegular8" style={styles.grey}>
                  Policy count
                </TextComponent>
              </View>
            </View>
            <TextComponent variant="DMSansRegular8" style={[styles.grey, styles.caption]}>
              Policy type(s)
            </TextComponent>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              focusable={false}
              style={styles.chipRow}
              contentContainerStyle={styles.chips}
            >
              {[...types.filter(isSelected), ...types.filter((type) => !isSelected(type))].map((type) => (
                <View key={type} style={[styles.chip, isSelected(type) ? styles.chosen : styles.empty]}>
                  {isSelected(type) && (
                    <TextComponent variant="DMSansSemiBold10" style={styles.blue}>
                      {type}
                    </TextComponent>
                  )}
                </View>
              ))}
            </ScrollView>
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 184,
    borderRadius: 16,
    backgroundColor: '#E1EAFF',
    overflow: 'hidden',
  },
  card: { alignItems: 'center', borderRadius: 14 },
  back: { width: SIZES.width - 120, height: 128, marginTop: 24, backgroundColor: '#A9C0FF' },
  middle: { width: SIZES.width - 100, height: 126, marginTop: -12, backgroundColor: '#CBD9FF' },
  front: {
    alignItems: 'stretch',
    width: SIZES.width - 80,
    height: 128,
    marginTop: -12,
    padding: 12,
    backgroundColor: '#EFF4FF',
    boxShadow: '0px 6px 16px 0px rgba(21, 62, 185, 0.12)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  profile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: '#DCE6FF',
  },
  person: { width: 18, height: 18 },
  lines: { flex: 1, gap: 6 },
  bar: { width: 92, height: 8, borderRadius: 4, backgroundColor: '#DDE3F0' },
  shortBar: { width: 60 },
  count: { alignItems: 'center', gap: 3 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 36,
    height: 24,
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  caption: { marginTop: 10, marginBottom: 5 },
  // To the edges of the card: on a narrow phone the last chip goes on beyond them.
  chipRow: { marginHorizontal: -12 },
  // Zoomed in, the card goes on beyond its panel: the last chip can be drawn that far to the left.
  chips: { gap: 6, paddingLeft: 12, paddingRight: 90 },
  chip: { alignItems: 'center', justifyContent: 'center', minWidth: 58, height: 26, borderRadius: 13 },
  chosen: { paddingHorizontal: 10, backgroundColor: COLORS.whiteColor },
  empty: { borderWidth: 1, borderStyle: 'dotted', borderColor: '#B3BFD8' },
  dark: { color: ink.text },
  grey: { color: '#696F80' },
  blue: { color: ink.brand },
});
