import { files } from './files';

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Packs files of the app into one archive and gives its path. */
export async function zip(paths: string[], archiveName: string) {
  const { zipSync } = await import('fflate');
  const entries = await Promise.all(paths.map(async (path) => [nameOf(path), await files.read(path)] as const));
  return files.write(archiveName, zipSync(Object.fromEntries(entries)));
}
