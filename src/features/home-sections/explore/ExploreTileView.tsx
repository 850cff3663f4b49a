import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { COLORS_NEW } from '@/theme/theme';
import { CountBadge } from '@/ui/CountBadge';
import { Entering, zoomIn } from '@/ui/Entering';
import { lock } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { ExploreTile } from './tiles';

type ExploreTileViewProps = {
  tile: ExploreTile;
  /** Between the tile's own step and the event that all tiles send. */
  onPressed?: () => void;
  width: number;
  iconSize: number;
  /** Milliseconds until the lock arrives; without it the tile is there at once. */
  lockDelay?: number;
  cardStyle: StyleProp<ViewStyle>;
};

/** A feature of the app: its picture on a card, with its name below. */
export function ExploreTileView({ tile, onPressed, width, iconSize, lockDelay, cardStyle }: ExploreTileViewProps) {
  const { title, picture, press, isLocked, isBusy, count = 0 } = tile;
  const onPress = () => {
    press();
    onPressed?.();
    callTrackEvent('Explore_features_HP', { Feature_explore: title });
  };

  const icon = <SvgImage source={{ uri: picture }} style={{ width: iconSize, height: iconSize }} />;
  const badge = count > 0 && <CountBadge count={count} color={COLORS_NEW.red[2]} />;
  const lockSign = (
    <View style={styles.lock}>
      <SvgImage source={{ uri: lock(ink.muted) }} style={styles.lockIcon} />
    </View>
  );
  const moves = lockDelay !== undefined;

  return (
    <Touchable
      aria-label={`${count || ''} ${title}${isLocked ? ', locked' : ''}`.trim()}
      loading={isBusy}
      onPress={onPress}
      style={[styles.tile, { width }]}
    >
      <View style={[styles.card, cardStyle]}>
        {isBusy ? (
          <ActivityIndicator size="small" color="#000" />
        ) : moves ? (
          <Entering from={zoomIn} delay={150} duration={700}>
            {icon}
          </Entering>
        ) : (
          icon
        )}
        {badge && moves ? (
          <Entering from={zoomIn} delay={150} duration={700} style={styles.corner}>
            {badge}
          </Entering>
        ) : (
          badge && <View style={styles.corner}>{badge}</View>
        )}
        {isLocked && moves ? (
          <Entering from={zoomIn} delay={lockDelay} style={styles.lockCorner}>
            {lockSign}
          </Entering>
        ) : (
          isLocked && <View style={styles.lockCorner}>{lockSign}</View>
        )}
      </View>
      <View style={styles.title}>
        <TextComponent variant="PoppinSemiBold10" numberOfLines={2} allowFontScaling={false} style={styles.titleText}>
          {title}
        </TextComponent>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { flexShrink: 1, alignItems: 'center', gap: 4 },
  card: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', top: -6, right: -6 },
  lockCorner: { position: 'absolute', right: 2, bottom: 2 },
  lock: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#FFF',
    boxShadow: '0px 1px 3px rgba(7, 12, 26, 0.2)',
  },
  lockIcon: { width: 14, height: 14 },
  title: { height: 30, alignSelf: 'stretch' },
  titleText: { textAlign: 'center', color: ink.text },
});
