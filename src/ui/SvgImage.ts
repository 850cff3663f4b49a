/**
 * The picture component and, under their own names, the icons that go with it.
 * The parts of the first screen import the component from `svg/SvgImage`, so that the app starts without the icons.
 */
export * from './icons/pictures';
export { SvgImage, type SvgImageProps } from './svg/SvgImage';
