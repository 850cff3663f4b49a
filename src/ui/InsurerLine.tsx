import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { defaultInsurer } from '@/assets/common/pictures';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { drawing } from './drawing';
import { ImageWithFallback } from './ImageWithFallback';
import { TextComponent } from './TextComponent';

const DefaultInsurer = drawing(defaultInsurer);

interface InsurerLineProps {
  insurer: Policy['insurerDetails'];
  /** Below the insurer's name. */
  children: ReactNode;
  color?: ColorValue;
  numberOfLines?: number;
  /** A longer name is cut. */
  longest?: number;
}

/** Who insures, by logo and name. */
export const InsurerLine = ({ insurer, children, color = ink.text, numberOfLines, longest = 40 }: InsurerLineProps) => (
  <View style={styles.row}>
    <View style={styles.logo}>
      <ImageWithFallback uri={insurer?.logo} Fallback={DefaultInsurer} />
    </View>
    <View style={styles.names}>
      <TextComponent variant="DMSansBold14" numberOfLines={numberOfLines} style={{ color }}>
        {cutText(insurer?.name, longest) || 'N/A'}
      </TextComponent>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 46, height: 46 },
  names: { flex: 1, gap: 2 },
});
