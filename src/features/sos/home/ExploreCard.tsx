import { StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { arrowRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface ExploreCardProps {
  title: string;
  picture: string;
  onPress: () => void;
}

/** The way to one kind of emergency help, half a page wide. */
export const ExploreCard = ({ title, picture, onPress }: ExploreCardProps) => (
  <Touchable aria-label={title} onPress={onPress} style={styles.card}>
    <SvgImage source={{ uri: picture }} style={styles.picture} />
    <TextComponent variant="DMSansSemiBold16" style={styles.title}>
      {title}
    </TextComponent>
    <SvgImage source={{ uri: arrowRight(ink.brand) }} style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    // Two of them, the page's sides and the gap between.
    width: (SIZES.width - 44) / 2,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 9,
    backgroundColor: ink.onDark,
  },
  picture: { width: 40, height: 40 },
  title: { color: ink.text },
  arrow: { alignSelf: 'flex-end', width: 20, height: 20 },
});
