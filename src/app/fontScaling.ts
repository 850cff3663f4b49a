import { Text, TextInput } from 'react-native';
import { platformName } from '@/platform/platformName';

type Create = (type: unknown, props: object, key?: string) => unknown;

/**
 * On iOS no text follows the phone's font size, unless it asks for that itself; on Android all do.
 * React has no default properties for function components any more, so they are laid under each element here.
 */
export function fixFontScaling() {
  if (platformName() !== 'ios') return;
  // Required, because an imported module can't be written to.
  const runtime: Record<'jsx' | 'jsxs', Create> = require('react/jsx-runtime');
  for (const name of ['jsx', 'jsxs'] as const) {
    const create = runtime[name];
    runtime[name] = (type, props, key) =>
      create(type, type === Text || type === TextInput ? { allowFontScaling: false, ...props } : props, key);
  }
}
