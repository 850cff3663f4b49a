import type { CSSProperties } from 'react';
import { svgSize } from './markup';
import type { SvgPictureProps } from './SvgPicture';

/** Most pictures are drawn again and again. */
const addresses = new Map<string, string>();

/** The markup as an image of its own: no script runs in it, and its ids meet those of no other picture. */
function addressOf(markup: string, isFitted: boolean) {
  const key = `${isFitted} ${markup}`;
  const known = addresses.get(key);
  if (known !== undefined) return known;
  const address = write(markup, isFitted);
  addresses.set(key, address);
  return address;
}

function write(markup: string, isFitted: boolean) {
  // Read as leniently as a page would be; an image takes well-formed markup only.
  const svg = new DOMParser().parseFromString(markup, 'text/html').querySelector('svg');
  if (!svg) return '';
  if (isFitted) {
    const { viewBox } = svgSize(markup);
    if (viewBox) svg.setAttribute('viewBox', viewBox);
    svg.removeAttribute('width');
    svg.removeAttribute('height');
  }
  return `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(svg))}`;
}

export function SvgPicture({ markup, coverBack, onLoad, onError }: SvgPictureProps) {
  const { width = '100%', height = 'auto' } = svgSize(markup);
  const size: CSSProperties = coverBack ? { width, height, maxWidth: 'none' } : { width: '100%', height: '100%' };
  return (
    <img
      src={addressOf(markup, !coverBack)}
      alt=""
      draggable={false}
      style={{ display: 'block', ...size }}
      onLoad={onLoad}
      onError={onError}
    />
  );
}
