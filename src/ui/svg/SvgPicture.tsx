import { useEffect, useEffectEvent } from 'react';
import { SvgXml, type XmlProps } from 'react-native-svg';
import { SvgCss } from 'react-native-svg/css';
import { svgSize } from './markup';

export type SvgPictureProps = {
  markup: string;
  /** Draws the picture at the size in its own markup, from the top left corner, instead of fitting it in. */
  coverBack?: boolean;
  onLoad: () => void;
  onError: () => void;
};

export function SvgPicture({ markup, coverBack, onLoad, onError }: SvgPictureProps) {
  const { width, height, viewBox, ratio } = svgSize(markup);
  const size: XmlProps['style'] = coverBack
    ? { width: width ?? '100%', height, aspectRatio: height ? undefined : ratio }
    : { width: '100%', height: '100%' };
  const finish = useEffectEvent(onLoad);
  useEffect(() => finish(), [markup]);

  // A sheet of styles inside the picture takes the larger reader.
  const Reader = markup.includes('<style') ? SvgCss : SvgXml;
  // Broken markup is reported while the picture is drawn, when no state may change.
  return <Reader xml={markup} override={{ viewBox, ...size, style: size }} onError={() => setTimeout(onError)} />;
}
