import { keepFile } from './browserFiles';
import { safeName } from './fileName';
import type { ViewPicture } from './viewPicture';

const QUALITY = 0.9;

async function asData(url: string) {
  const file = await (await fetch(url)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

/** Replaces the addresses in a style text by their data. A file that doesn't load leaves a gap. */
async function withData(css: string) {
  const urls = [...css.matchAll(/url\("([^"]+)"\)/g)].map(([, url]) => url!);
  const data = await Promise.all(urls.map((url) => asData(url).catch(() => 'data:,')));
  return urls.reduce((text, url, index) => text.replace(url, data[index]!), css);
}

/** A copy that needs neither the page's styles nor its files. */
async function standalone(element: Element): Promise<Element> {
  const copy = element.cloneNode() as Element;
  const style = getComputedStyle(element);
  const css = Array.from(style, (name) => `${name}:${style.getPropertyValue(name)}`).join(';');
  copy.setAttribute('style', await withData(css));
  if (element instanceof HTMLImageElement) copy.setAttribute('src', await asData(element.src).catch(() => 'data:,'));
  const children = Array.from(element.childNodes, (child) =>
    child instanceof Element ? standalone(child) : child.cloneNode(),
  );
  copy.append(...(await Promise.all(children)));
  return copy;
}

const fontFaces = () =>
  [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .map((rule) => rule.cssText)
    .join('');

/** The browser draws a page into a picture only as part of an SVG image. */
async function draw(element: HTMLElement) {
  const { offsetWidth: width, offsetHeight: height } = element;
  const copy = (await standalone(element)) as HTMLElement;
  Object.assign(copy.style, { margin: '0', position: 'static', transform: 'none' });
  const fonts = document.createElement('style');
  fonts.textContent = await withData(fontFaces());
  const markup = [fonts, copy].map((part) => new XMLSerializer().serializeToString(part)).join('');

  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`;
  await image.decode();

  const scale = window.devicePixelRatio;
  const canvas = new OffscreenCanvas(width * scale, height * scale);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('Nothing to draw on');
  context.scale(scale, scale);
  context.fillStyle = '#fff';
  context.fillRect(0, 0, width, height);
  context.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
}

export const viewPicture: ViewPicture = {
  async take({ current }, name) {
    if (!current) throw new Error('The view is gone');
    // In the browser a view's handle is its element.
    return keepFile(`/documents/${safeName(name)}`, await draw(current as unknown as HTMLElement));
  },
};
