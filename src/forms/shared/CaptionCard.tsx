import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';

type CaptionCardProps = {
  caption?: string;
  captionColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The white card of the newer fields, with a caption above its content. */
export const CaptionCard = ({ caption, captionColor = '#0B1221', style, children }: CaptionCardProps) => (
  <View style={[styles.card, style]}>
    {!!caption && (
      <TextComponent variant="PoppinSemiBold12" style={{ color: captionColor }}>
        {caption}
      </TextComponent>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { width: '100%', padding: 12, gap: 8, borderRadius: 16, backgroundColor: COLORS.whiteColor },
});
