import type { ComponentType } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { SvgImage } from './SvgImage';
import { svgSize } from './svg/markup';

export type DrawingProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

/** A picture as a component, for the buttons. Without a size it is drawn at its own. */
export type Drawing = ComponentType<DrawingProps>;

export function drawing(uri: string): Drawing {
  const own = svgSize(uri);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each picture, while its module loads
  return function Drawn({ width = own.width, height = own.height, style }) {
    'use no memo';
    return <SvgImage source={{ uri }} style={[{ width, height }, style]} />;
  };
}
