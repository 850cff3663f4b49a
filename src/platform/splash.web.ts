import { mark } from '@/assets/app/mark';
import { phone } from './browserPhone';
import type { Splash } from './splash';

const picture = document.createElement('div');
picture.style.cssText = `position:fixed;inset:0;z-index:1000;background:#1e56ff url('${mark().replaceAll('#', '%23')}') center/160px no-repeat`;

if (phone.splash) document.body.append(picture);
// The page's own background has stood in for the splash until now.
document.getElementById('start')?.remove();

export const splash: Splash = { hide: () => picture.remove() };
