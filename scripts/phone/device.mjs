// What the app asks of the phone around it: the user's permissions, the position, contacts and files. Each answers as the
// native code of its package does.
import { promises as disk } from 'node:fs';
import path from 'node:path';

const { setTimeout } = globalThis;

const contacts = [
  { id: '1', fullName: 'Asha Rao', givenName: 'Asha', familyName: 'Rao', phones: [{ id: '1', number: '98450 12345' }] },
  { id: '2', phones: [{ id: '2' }] },
];

export function device({ os, emit, folder, ask }) {
  const isAndroid = os === 'android';
  const at = (...names) => path.join(folder, ...names);

  /** The system's own pages take the app out of the foreground. */
  async function beneathSystem(answer) {
    emit('appStateDidChange', { app_state: isAndroid ? 'background' : 'inactive' });
    await new Promise((resolve) => setTimeout(resolve, 50));
    emit('appStateDidChange', { app_state: 'active' });
    return answer;
  }

  const granted = new Set();
  const needs = (kind) => {
    if (![...granted].some((name) => name.includes(kind))) throw new Error(`The permission for ${kind} is missing`);
  };
  async function request(name) {
    if (!granted.has(name)) await beneathSystem();
    granted.add(name);
    return 'granted';
  }
  const permissions = {
    check: async (name) => (granted.has(name) ? 'granted' : 'denied'),
    request,
    async requestMultiple(names) {
      for (const name of names) await request(name);
      return Object.fromEntries(names.map((name) => [name, 'granted']));
    },
    shouldShowRequestRationale: async () => false,
    requestNotifications: async () => ({ status: await request('notifications'), settings: {} }),
  };

  /** Android's switch in the quick settings. On iOS, the app loses its permission with it. */
  const settings = { location: true };
  const location = {
    async getLastKnownPositionAsync() {
      needs('LOCATION');
      return null;
    },
    async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
      needs('LOCATION');
      if (!settings.location) {
        if (mayShowUserSettingsDialog) await beneathSystem();
        throw new Error('Current location is unavailable');
      }
      return { coords: { latitude: 12.9716, longitude: 77.5946, accuracy: 5 }, timestamp: Date.now() };
    },
  };

  async function allContacts(fields) {
    needs('CONTACTS');
    return contacts.map((each) => Object.fromEntries(['id', ...fields].map((field) => [field, each[field] ?? null])));
  }

  const documentPicker = {
    async getDocumentAsync() {
      const uri = `file://${at('CacheDir', 'picked.pdf')}`;
      await disk.writeFile(at('CacheDir', 'picked.pdf'), '%PDF-1.4');
      return beneathSystem({
        canceled: false,
        assets: [{ uri, name: 'term.pdf', mimeType: 'application/pdf', size: 8 }],
      });
    },
  };

  const tell = (callback) => [() => callback(null, true), (error) => callback(error.message)];
  const blobUtil = {
    getConstants: () =>
      Object.fromEntries(['DocumentDir', 'CacheDir', 'DownloadDir', 'LibraryDir'].map((name) => [name, at(name)])),
    async fetchBlob({ path: to, addAndroidDownloads }, taskId, method, url, headers, _body, callback) {
      try {
        const { status, headers: received, body } = await ask({ method, url, headers });
        // Android's own downloads fail by themselves, and go to a place that the app doesn't see.
        if (addAndroidDownloads && status >= 300) throw new Error(`Status Code = ${status}`);
        if (!addAndroidDownloads) {
          await disk.mkdir(path.dirname(to), { recursive: true });
          await disk.writeFile(to, body);
        }
        callback(null, 'path', to, { taskId, status, headers: received });
      } catch (error) {
        callback(error.message, null, null);
      }
    },
    unlink: (file, callback) => disk.rm(file, { recursive: true }).then(...tell(callback)),
    mv: (from, to, callback) => disk.rename(from, to).then(...tell(callback)),
    presentPreview: (address) => disk.access(address.replace('file://', '')),
  };

  return { settings, permissions, location, allContacts, documentPicker, blobUtil };
}
