/** Paints the app's own icons from its mark. Run it after a change of the mark: node scripts/animations/icons.mjs */
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { findBrowser } from '../browser.mjs';

const blue = '#1E56FF';

/** The mark of src/assets/app/mark.ts, in the middle of a square of 100 and `size` wide. */
function square({ size, ground = 'none', head = '#FFF', radius = 0 }) {
  const scale = size / 39;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" fill="none">
<rect width="100" height="100" rx="${radius}" fill="${ground}"/>
<g transform="translate(${50 - 24 * scale} ${50 - 24.75 * scale}) scale(${scale})"><path d="M9 12 24 38 39 12" stroke="#FFF" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/><circle cx="24" cy="12.5" r="5.5" fill="${head}"/></g></svg>`;
}

const yellow = '#FFAD0A';
const icons = {
  icon: [1024, square({ size: 60, ground: blue, head: yellow })],
  // Android cuts a shape out of the middle two thirds.
  'adaptive-foreground': [1024, square({ size: 40, head: yellow })],
  'adaptive-monochrome': [1024, square({ size: 40 })],
  splash: [512, square({ size: 88, head: yellow })],
  favicon: [48, square({ size: 62, ground: blue, head: yellow, radius: 24 })],
};

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const [name, [size, svg]] of Object.entries(icons)) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`<style>body{margin:0}svg{display:block;width:${size}px}</style>${svg}`);
  const path = fileURLToPath(new URL(`../../src/assets/app/${name}.png`, import.meta.url));
  await page.screenshot({ path, omitBackground: true });
}
await browser.close();
