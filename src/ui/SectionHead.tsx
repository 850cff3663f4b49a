import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ornamentEnd, ornamentMiddle } from '@/assets/common/pictures';
import { SvgImage } from './SvgImage';
import { svgSize } from './svg/markup';

interface SectionHeadProps {
  /** The colour of the fine marks. */
  color?: string;
  /** Pictures in place of the fine marks, as they follow the text. */
  marks?: string[];
  gap?: number;
  /** Without a text the marks alone are a divider. */
  children?: ReactNode;
}

/** A heading between marks, which are mirrored before the text. */
export const SectionHead = ({
  color,
  marks = [ornamentMiddle(color), ornamentEnd(color)],
  gap = 8,
  children,
}: SectionHeadProps) => {
  const side = marks.map((uri) => {
    const { width, height } = svgSize(uri);
    return <SvgImage key={uri} source={{ uri }} style={{ width, height }} />;
  });
  return (
    <View style={[styles.row, { gap }]}>
      <View style={[styles.side, styles.mirrored, { gap }]}>{side}</View>
      {children}
      <View style={[styles.side, { gap }]}>{side}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // On narrow screens the text keeps its line, and the marks run out earlier.
  side: { flexDirection: 'row', alignItems: 'center', flexShrink: 10_000, overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
