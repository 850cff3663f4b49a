import { dropFile, fileAt, keepFile } from './browserFiles';
import { phone } from './browserPhone';
import { publicName, safeName } from './fileName';
import type { Files } from './files';

const FOLDER = '/documents/';

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** In milliseconds, for the whole document. */
const TIMEOUT = 60_000;

async function load(url: string, ended?: AbortSignal) {
  const signal = AbortSignal.any([AbortSignal.timeout(TIMEOUT), ...(ended ? [ended] : [])]);
  const response = await fetch(url, { credentials: 'omit', signal });
  if (!response.ok) throw new Error(`The document answered with ${response.status}`);
  return response.blob();
}

function save(file: Blob, name: string) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  // The browser reads the file only after this function has ended.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

export const files: Files = {
  async load(url, name, { note, signal } = {}) {
    const path = keepFile(FOLDER + safeName(name), await load(url, signal));
    if (note) phone.notified.push(note.title);
    return path;
  },
  read: async (path) => new Uint8Array(await fileAt(path).arrayBuffer()),
  write: async (name, bytes) => keepFile(FOLDER + safeName(name), new Blob([new Uint8Array(bytes)])),
  remove: async (path) => dropFile(path),
  async download(url, name, type, note) {
    save(await load(url), publicName(name, type));
    phone.notified.push(note.title);
  },
  publish: async (path, name, type) => save(fileAt(path), publicName(name, type)),
  async share(path, type, title) {
    const file = new File([fileAt(path)], publicName(nameOf(path), type), { type });
    phone.shared.push({ title, file: file.name });
    const content = { title, files: [file] };
    if (navigator.canShare?.(content)) await navigator.share(content).catch(() => undefined);
    else save(file, file.name);
  },
  append: (form, field, { uri, name }) => form.append(field, fileAt(uri), name),
};
