/*
 * Draws a heading between ornaments and, below it, one row with a bullet for each point.
 */
import { StyleSheet, View } from 'react-native';
import { bullet, ornament } from '@/assets/onboarding/pictures';
import { COLORS } from '@/theme/theme';
import { SectionHead } from '@/ui/SectionHead';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

/**
 * The points may be missing or null, and then just the heading is drawn. Each text is also the
 * React key of its row, so the points of one list must differ.
 */
type NextStepsProps = { heading?: string; points?: string[] | null };

/** What happens once a source is chosen. */
export const NextSteps = ({ heading, points }: NextStepsProps) => (
  <View style={styles.box}>
    <SectionHead marks={[ornament]}>
      <TextComponent variant="DMSansSemiBold14" style={styles.heading}>
        {heading}
      </TextComponent>
    </SectionHead>
    {points?.map((point) => (
      <View key={point} style={styles.point}>
        <SvgImage source={{ uri: bullet }} style={styles.bullet} />
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          {point}
        </TextComponent>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` on the text gives it the width left beside the bullet, so a long point wraps inside
 * the box.
 */
const styles = StyleSheet.create({
  box: { gap: 10, padding: 16, borderRadius: 16, backgroundColor: '#F5F8FF' },
  heading: { flexShrink: 1, textAlign: 'center', color: COLORS.primaryText },
  point: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { width: 16, height: 16 },
  text: { flex: 1, color: '#374257' },
});
