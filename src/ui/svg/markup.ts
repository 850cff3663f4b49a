/** Whether an address leads to a vector picture rather than a bitmap. */
export const isSvgAddress = (uri: string) => uri.includes('.svg') || uri.startsWith('data:image/svg');

/** The markup in a text: what stands before it, such as the head of a file, is left out. */
const from = (text: string) => {
  const start = text.search(/<svg[\s>]/i);
  return start < 0 ? '' : text.slice(start);
};

function decoded(uri: string) {
  const comma = uri.indexOf(',');
  const data = uri.slice(comma + 1);
  try {
    return uri.slice(0, comma).includes(';base64') ? atob(data) : decodeURIComponent(data);
  } catch {
    return '';
  }
}

/**
 * The app's own picture strings hold their markup as it is, with "#" and quotes, so nothing in them is decoded.
 * Only an address that shows no markup that way is read as an encoded one.
 */
export const svgOfData = (uri: string) => from(uri) || from(decoded(uri));

export const svgOfReply = (text: string) => from(text);

const attribute = (root: string, name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*["']([^"']*)["']`, 'i').exec(root)?.[1]?.trim();

type Length = number | `${number}%`;

const length = (text = ''): Length | undefined => {
  const value = Number.parseFloat(text);
  if (!(value > 0)) return undefined;
  return text.endsWith('%') ? `${value}%` : value;
};

/** The size that the picture's own markup gives, and the box that it is drawn in. */
export function svgSize(markup: string) {
  const root = /<svg[^>]*>/i.exec(markup)?.[0] ?? '';
  const width = length(attribute(root, 'width'));
  const height = length(attribute(root, 'height'));
  const isPlain = typeof width === 'number' && typeof height === 'number';
  const viewBox = attribute(root, 'viewBox') ?? (isPlain ? `0 0 ${width} ${height}` : undefined);
  const [, , boxWidth = 0, boxHeight = 0] = (viewBox ?? '').split(/[\s,]+/).map(Number);
  return { width, height, viewBox, ratio: boxWidth / boxHeight || undefined };
}
