import { Text, TextInput } from 'react-native';
import { platformName } from '@/platform/platformName';

type Create = (type: unknown, props: object, key?: string) => unknown;

/**
 * On iOS only texts with `allowFontScaling` follow the phone's font size; on Android all texts do. React no longer has
 * default props for function components, so the default is added to each element here.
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
