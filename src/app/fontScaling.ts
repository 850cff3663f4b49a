import { Text, TextInput } from 'react-native';
import { platformName } from '@/platform/platformName';

type Create = (type: unknown, props: object, ...more: unknown[]) => unknown;

/**
 * On iOS no text follows the phone's font size, unless it asks for that itself; on Android all do.
 * React has no default properties for function components any more, so they are laid under each element here.
 */
export function fixFontScaling() {
  if (platformName() !== 'ios') return;
  // An imported module can't be written to. Each build makes its elements with one of the two.
  const runtime: Record<string, Create> = __DEV__ ? require('react/jsx-dev-runtime') : require('react/jsx-runtime');
  for (const name of __DEV__ ? ['jsxDEV'] : ['jsx', 'jsxs']) {
    const create = runtime[name];
    runtime[name] = (type, props, ...more) =>
      create(type, type === Text || type === TextInput ? { allowFontScaling: false, ...props } : props, ...more);
  }
}
