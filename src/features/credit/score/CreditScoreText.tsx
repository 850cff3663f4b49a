import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { bandColor } from './band';
import type { ScoreProps } from './CreditScoreIndicator';

/** The score in large figures, and its band. */
export const CreditScoreText = ({ creditScore = '', creditScoreComment = '' }: ScoreProps) => (
  <View style={styles.column}>
    <TextComponent style={styles.score}>{creditScore}</TextComponent>
    <View style={[styles.pill, { backgroundColor: bandColor(creditScoreComment) }]}>
      <TextComponent variant="DMSansBold10" numberOfLines={1} style={styles.band}>
        {creditScoreComment}
      </TextComponent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  score: { fontFamily: FONTS.plusJakartaSansExtraBold, fontSize: 32, lineHeight: 36, color: ink.text },
  pill: { alignSelf: 'flex-start', paddingVertical: 6, paddingHorizontal: 8, borderRadius: 40 },
  band: { color: ink.onDark },
});
