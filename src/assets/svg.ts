/** A picture string as `SvgImage` takes it: the markup stands in the address as it is. */
export const picture = (width: number, height: number, body: string, scaling = '') =>
  `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" stroke-linecap="round" stroke-linejoin="round"${scaling}>${body}</svg>`;

/** A line drawing in one colour, on a square. */
export const lineIcon =
  (size: number, d: string, usual = '#010918', width = 1.5) =>
  (color = usual, strokeWidth = width) =>
    picture(size, size, `<path d="${d}" stroke="${color}" stroke-width="${strokeWidth}"/>`);
