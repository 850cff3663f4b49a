/**
 * The picture component and, under their own names, the icons that go with it.
 * What the first screen draws takes the component from `svg/SvgImage`, and starts without the icons.
 */
export * from './icons/pictures';
export { SvgImage, type SvgImageProps } from './svg/SvgImage';
