/** Policy numbers hold slashes, and a server's text must not lead out of the folder either. */
export const safeName = (name: string) => name.replace(/[/\\:*?"<>|\p{Cc}]/gu, '_').replace(/^\.+/, '_') || 'document';

const endings: Record<string, string> = { 'application/pdf': '.pdf', 'application/zip': '.zip', 'image/jpeg': '.jpg' };

/** Adds a missing ending, by which other apps know how to open the file. */
export function publicName(name: string, type: string) {
  const ending = endings[type] ?? '';
  const safe = safeName(name);
  return safe.toLowerCase().endsWith(ending) ? safe : safe + ending;
}

/** The address of a file of the app, as other packages take it: a name may hold "%", "#" and blanks. */
export const addressOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** The path in such an address; a path itself stays. */
export const pathIn = (address: string) =>
  address.startsWith('file://') ? decodeURIComponent(address.slice('file://'.length)) : address;
