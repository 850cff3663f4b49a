import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { leaveScreen } from '@/navigation/navigation';
import { COLORS } from '@/theme/theme';
import { BackArrow } from './icons/pictures';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';
import { useTopSpace } from './useTopSpace';

export type PageHeaderProps = {
  /** Left out if the page has its title further down. */
  title?: string;
  /** Replaces the default: back, or home if there is no screen beneath. */
  onBack?: () => void;
  /** The colour of the arrow and the title. */
  color?: string;
  /** The arrow rests while the page sends; the title still leads back. */
  isArrowDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  isCentred?: boolean;
  /** For the title; 1 when left out. */
  numberOfLines?: number;
  /** Drawn at the right end. */
  children?: ReactNode;
};

/** The top of a page, beneath the status bar: an arrow and the title, which both lead back. */
export function PageHeader({
  title,
  onBack = leaveScreen,
  color = COLORS.primaryText,
  isArrowDisabled,
  style,
  isCentred,
  numberOfLines = 1,
  children,
}: PageHeaderProps) {
  const paddingTop = useTopSpace();
  return (
    <View style={[styles.header, { paddingTop }, style]}>
      <Touchable aria-label="Back" hitSlop={10} disabled={isArrowDisabled} onPress={onBack}>
        <SvgImage source={{ uri: BackArrow(color) }} style={styles.arrow} />
      </Touchable>
      {title ? (
        <TextComponent
          variant="DMSansSemiBold18"
          role="heading"
          numberOfLines={numberOfLines}
          onPress={onBack}
          style={[styles.title, isCentred && styles.centred, isCentred && !children && styles.balanced, { color }]}
        >
          {title}
        </TextComponent>
      ) : (
        <View style={styles.title} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  arrow: { width: 24, height: 24 },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  /** As wide as the arrow at the other side, so that the title stays in the middle. */
  balanced: { marginRight: 36 },
});
