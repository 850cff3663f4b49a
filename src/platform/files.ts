import { shareAsync } from 'expo-sharing';
import BlobUtil from 'react-native-blob-util';
import { deviceInfo } from './deviceInfo';
import { addressOf, publicName, safeName } from './fileName';
import type { PickedFile } from './pickers';
import { platformName } from './platformName';

export interface DownloadNote {
  /** The title of the phone's notification. */
  title: string;
  description: string;
}

/**
 * Files in the app's own folder, and the ways to hand them out. A name may hold any character: those that would lead to
 * another folder are replaced.
 */
export interface Files {
  /**
   * Loads a document into the app's folder, replacing one of the same name, and gives its path. With a note, Android's
   * notifications name it among the finished downloads. `signal` ends a load that nobody waits for any more.
   */
  load(
    url: string,
    name: string,
    options?: { note?: DownloadNote & { type: string }; signal?: AbortSignal },
  ): Promise<string>;
  read(path: string): Promise<Uint8Array>;
  write(name: string, bytes: Uint8Array): Promise<string>;
  remove(path: string): Promise<void>;
  /** Loads a document into the phone's public Downloads folder; iOS shows it, with its own way to keep it. */
  download(url: string, name: string, type: string, note: DownloadNote): Promise<void>;
  /** Copies a file of the app into the phone's public Downloads folder. */
  publish(path: string, name: string, type: string): Promise<void>;
  /** Resolves when the share sheet is closed, whatever the user did there. */
  share(path: string, type: string, title?: string): Promise<void>;
  /** Puts a picked file into a form that is sent to the back-end. */
  append(form: FormData, field: string, file: PickedFile): void;
}

const { android, fs, ios } = BlobUtil;

/** The Android version, 10, from which on apps write to shared folders through the system only. */
const SCOPED_STORAGE = 29;

const pathOf = (name: string) => `${fs.dirs.DocumentDir}/${safeName(name)}`;

/** The folder's own place on Android 9 and older, where an app writes into it directly. */
const legacyDownloads = (name: string) => `${fs.dirs.LegacyDownloadDir}/${name}`;

/** In milliseconds. A download that has brought nothing for so long has lost its line. */
const SILENCE = 30_000;

/** Loads into a file of another name first, so that a refusal replaces no document. */
async function fetchTo(path: string, url: string, signal?: AbortSignal) {
  const part = `${path}.part`;
  const download = BlobUtil.config({ path: part, overwrite: true }).fetch('GET', url);
  const stop = () => void download.cancel();
  let timer = setTimeout(stop, SILENCE);
  download.progress(() => {
    clearTimeout(timer);
    timer = setTimeout(stop, SILENCE);
  });
  signal?.addEventListener('abort', stop);
  if (signal?.aborted) stop();
  try {
    const response = await download;
    const { status } = response.info();
    if (status < 200 || status >= 300) throw new Error(`The document answered with ${status}`);
    await fs.unlink(path).catch(() => undefined);
    await fs.mv(part, path);
    return path;
  } catch (error) {
    await fs.unlink(part).catch(() => undefined);
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

const toBase64 = (bytes: Uint8Array) => {
  // The number of arguments of a call is limited.
  const CHUNK = 0x8000;
  let text = '';
  for (let at = 0; at < bytes.length; at += CHUNK) text += String.fromCharCode(...bytes.subarray(at, at + CHUNK));
  return btoa(text);
};

export const files: Files = {
  async load(url, name, { note, signal } = {}) {
    if (!note || platformName() === 'ios') return fetchTo(pathOf(name), url, signal);
    // Not the app's inner folder: the system doesn't list files from there.
    const path = await fetchTo(`${fs.dirs.DownloadDir}/${safeName(name)}`, url, signal);
    const { type: mime, ...texts } = note;
    await android.addCompleteDownload({ ...texts, mime, path, showNotification: true }).catch(() => undefined);
    return path;
  },
  async read(path) {
    const text: string = await fs.readFile(path, 'base64');
    return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
  },
  async write(name, bytes) {
    const path = pathOf(name);
    await fs.writeFile(path, toBase64(bytes), 'base64');
    return path;
  },
  remove: (path) => fs.unlink(path),
  async download(url, name, type, note) {
    const fileName = publicName(name, type);
    if (platformName() === 'ios') {
      // In a folder of its own: the copy that a screen shows is deleted with the screen.
      await ios.presentPreview(await fetchTo(`${fs.dirs.DocumentDir}/Downloads/${fileName}`, url));
      return;
    }
    // On newer versions the system chooses the place, and names the file by the title.
    const place =
      deviceInfo.apiLevel < SCOPED_STORAGE
        ? { title: note.title, path: legacyDownloads(fileName) }
        : { title: fileName, storeInDownloads: true };
    await BlobUtil.config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        mediaScannable: true,
        mime: type,
        description: note.description,
        ...place,
      },
    }).fetch('GET', url);
  },
  async publish(path, name, type) {
    // On iOS the app's folder is the one that the user sees.
    if (platformName() === 'ios') return;
    const fileName = publicName(name, type);
    const entry = { name: fileName, parentFolder: '', mimeType: type };
    if (deviceInfo.apiLevel < SCOPED_STORAGE) await fs.cp(path, legacyDownloads(fileName));
    else await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path);
  },
  share: (path, type, title) => shareAsync(addressOf(path), { mimeType: type, dialogTitle: title }),
  append(form, field, { uri, name, type }) {
    // React Native's forms take a file as such a record, which the browser's types don't know.
    form.append(field, { uri, name, type } as unknown as Blob);
  },
};
