import type { Files } from './files';

const mockDisk = new Map<string, string>();
let mockStatus = 200;
const mockPreview = jest.fn(async () => undefined);

jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { DocumentDir: '/documents' },
    unlink: async (path: string) => {
      if (!mockDisk.delete(path)) throw new Error('No such file');
    },
    mv: async (from: string, to: string) => {
      mockDisk.set(to, mockDisk.get(from)!);
      mockDisk.delete(from);
    },
  },
  ios: { presentPreview: mockPreview },
  config: ({ path }: { path: string }) => ({
    fetch: async (_: string, url: string) => {
      mockDisk.set(path, mockStatus === 200 ? url : 'refusal');
      return { info: () => ({ status: mockStatus }) };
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
