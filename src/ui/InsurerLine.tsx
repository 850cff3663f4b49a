import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import type { Policy } from '@/api/types/policies';
import { defaultInsurer } from '@/assets/common/pictures';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { drawing } from './drawing';
import { Logo, type LogoProps } from './Logo';
import { TextComponent } from './TextComponent';

const DefaultInsurer = drawing(defaultInsurer);

interface InsurerLineProps {
  insurer: Policy['insurerDetails'];
  /** The frame of its logo, and what stands in it for a missing one. */
  logo?: Omit<LogoProps, 'uri'>;
  /** Below the insurer's name. */
  children: ReactNode;
  color?: ColorValue;
  numberOfLines?: number;
  /** A longer name is cut. */
  longest?: number;
}

/** An insurer's logo and name. */
export const InsurerLine = ({
  insurer,
  logo,
  children,
  color = ink.text,
  numberOfLines,
  longest = 40,
}: InsurerLineProps) => (
  <View style={styles.row}>
    <Logo missing={DefaultInsurer} {...logo} uri={insurer?.logo} />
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
  names: { flex: 1, gap: 2 },
});
