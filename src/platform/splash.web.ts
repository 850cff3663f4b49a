import { phone } from './browserPhone';
import type { Splash } from './splash';

const picture = document.createElement('div');
picture.textContent = 'Vantiro';
picture.style.cssText =
  'position:fixed;inset:0;z-index:1000;display:flex;align-items:center;justify-content:center;' +
  'background:#1e56ff;color:#fff;font:700 40px "DM Sans",system-ui,sans-serif';

if (phone.splash) document.body.append(picture);

export const splash: Splash = { hide: () => picture.remove() };
