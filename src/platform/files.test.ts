import { Platform } from 'react-native';
import type { Files } from './files';

const mockDisk = new Map<string, string>();
let mockStatus = 200;
const mockPreview = jest.fn(async () => undefined);
const mockNotify = jest.fn(async (_: { path: string; title: string }) => undefined);

jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { DocumentDir: '/documents', DownloadDir: '/outer' },
    unlink: async (path: string) => {
      if (!mockDisk.delete(path)) throw new Error('No such file');
    },
    mv: async (from: string, to: string) => {
      mockDisk.set(to, mockDisk.get(from)!);
      mockDisk.delete(from);
    },
  },
  android: { addCompleteDownload: mockNotify },
  ios: { presentPreview: mockPreview },
  config: ({ path }: { path: string }) => ({
    fetch: (_: string, url: string) => {
      mockDisk.set(path, mockStatus === 200 ? url : 'refusal');
      let cancel = () => {};
      const reply = new Promise((resolve, reject) => {
        cancel = () => reject(new Error('canceled'));
        if (url !== 'silent') resolve({ info: () => ({ status: mockStatus }) });
      });
      return Object.assign(reply, { progress: () => undefined, cancel });
    },
  }),
}));

const { files } = jest.requireActual<{ files: Files }>('./files');
const download = (url: string) => files.download(url, 'P/12.pdf', 'application/pdf', { title: '', description: '' });
const onDisk = () => Object.fromEntries(mockDisk);

test('on iOS a download stays when the copy on the screen goes, and a refused one takes nothing away', async () => {
  const shown = await files.load('first', 'P/12.pdf');
  await download('first');
  const kept = Object.keys(onDisk()).find((path) => path !== shown)!;
  expect(mockPreview).toHaveBeenCalledWith(kept);
  await download('second');
  mockStatus = 500;
  await expect(download('third')).rejects.toThrow('500');
  await expect(files.load('third', 'P/12.pdf')).rejects.toThrow('500');
  expect(onDisk()).toEqual({ [shown]: 'first', [kept]: 'second' });
  await files.remove(shown);
  expect(onDisk()).toEqual({ [kept]: 'second' });
});

test('on Android a notification names a document, which stays where the notification fails', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  mockStatus = 200;
  mockNotify.mockRejectedValueOnce(new Error('No notifications'));
  const note = { title: 'HC1.pdf', description: '', type: 'application/pdf' };
  const paths = [await files.load('first', 'HC1_0.pdf', { note }), await files.load('second', 'HC1_1.pdf', { note })];
  expect(onDisk()).toMatchObject({ [paths[0]!]: 'first', [paths[1]!]: 'second' });
  expect(mockNotify).toHaveBeenLastCalledWith(expect.objectContaining({ path: paths[1], title: 'HC1.pdf' }));
});

test('a document whose line is silent ends, and so does one that nobody waits for', async () => {
  jest.useFakeTimers();
  const ended = expect(files.load('silent', 'P/13.pdf')).rejects.toThrow('canceled');
  await jest.advanceTimersByTimeAsync(30_000);
  await ended;
  const visit = new AbortController();
  const left = expect(files.load('silent', 'P/13.pdf', { signal: visit.signal })).rejects.toThrow('canceled');
  visit.abort();
  await left;
  expect(Object.keys(onDisk()).filter((path) => path.includes('13'))).toEqual([]);
  jest.useRealTimers();
});
