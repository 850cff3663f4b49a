import type { ComponentProps } from 'react';
import { Animated, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { lock } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent, type TextVariantName } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { RiskShortDetail } from '../panels/RiskShortDetail';
import type { TopFeatureEntry, TopFeatureKey } from './table';

/** Three tiles with their gaps fill the window. */
export const TILE_WIDTH = (SIZES.width - 36) / 3;

const titles: Record<TopFeatureKey, string> = {
  portfolio: 'Portfolio',
  family: 'Kinvara',
  risk: 'Risk',
  family_share: 'Policy share',
  know_your_policy: 'Know your policy',
  cards: 'Cards',
};

type Look = { frame: ViewStyle; title: TextStyle; main: TextStyle; last: TextStyle; lastVariant: TextVariantName };

const GREY = '#9096A6';
const plain: Look = {
  frame: { backgroundColor: '#FFF', borderColor: ink.line },
  title: { color: 'rgba(7, 12, 26, 0.80)' },
  main: { color: ink.text },
  last: { color: GREY },
  // On the narrowest phones "yearly premium" would be cut.
  lastVariant: SIZES.width < 360 ? 'DMSansRegular10' : 'DMSansRegular12',
};
const pale: Look = { ...plain, title: { color: GREY } };
const outlined: Look = { ...pale, frame: { backgroundColor: '#FFF', borderColor: ink.brand } };
const filled: Look = {
  frame: { backgroundColor: '#2158FF', borderColor: ink.brand },
  title: { color: 'rgba(255, 255, 255, 0.8)' },
  main: { color: '#FFF' },
  last: { color: 'rgba(255, 255, 255, 0.8)' },
  lastVariant: 'DMSansRegular10',
};

export function lookOf({ hasData, locked }: Pick<TopFeatureEntry, 'hasData' | 'locked'>, isSelected: boolean) {
  if (isSelected && hasData && !locked) return filled;
  if (isSelected && !hasData) return outlined;
  return locked || !hasData ? pale : plain;
}

interface FeatureCardProps {
  entry: TopFeatureEntry;
  isSelected: boolean;
  onSelect: (entry: TopFeatureEntry) => void;
  style: ComponentProps<typeof Animated.View>['style'];
}

/**
 * The tile of one top feature. A choice draws only the two tiles that it changes: the props of the others stay the
 * same.
 */
export function FeatureCard({ entry, isSelected, onSelect, style }: FeatureCardProps) {
  const { feature, locked, middleContent, bottomSuffix } = entry;
  const look = lookOf(entry, isSelected);
  return (
    <Animated.View style={style}>
      <Touchable
        role="tab"
        aria-selected={isSelected}
        disabled={isSelected}
        activeOpacity={0.7}
        onPress={() => onSelect(entry)}
        style={[styles.tile, look.frame]}
      >
        <TextComponent variant="DMSansSemiBold12" numberOfLines={2} style={look.title}>
          {titles[feature]}
        </TextComponent>
        <View style={bottomSuffix && styles.lowered}>
          {feature === 'risk' && <RiskShortDetail isSelected={isSelected} />}
          {middleContent && (
            <TextComponent variant="DMSansSemiBold12" numberOfLines={1} allowFontScaling={false} style={look.main}>
              {middleContent}
            </TextComponent>
          )}
          {bottomSuffix && (
            <TextComponent variant={look.lastVariant} numberOfLines={1} allowFontScaling={false} style={look.last}>
              {bottomSuffix}
            </TextComponent>
          )}
        </View>
        {locked && (
          <View role="img" aria-label="Locked" style={styles.lock}>
            <SvgImage source={{ uri: lock(GREY) }} style={styles.lockPicture} />
          </View>
        )}
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    height: 82,
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
  },
  lowered: { top: 2 },
  lock: { position: 'absolute', right: 0, bottom: 6 },
  lockPicture: { width: 16, height: 16 },
});
