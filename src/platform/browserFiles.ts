/** The files of the browser build: kept by their paths for as long as the page lives. */
const kept = new Map<string, Blob>();

export const keepFile = (path: string, file: Blob) => {
  kept.set(path, file);
  return path;
};

export function fileAt(path: string) {
  const file = kept.get(path);
  if (!file) throw new Error(`No file at ${path}`);
  return file;
}

export const dropFile = (path: string) => {
  kept.delete(path);
  if (path.startsWith('blob:')) URL.revokeObjectURL(path);
};

/** A picked file gets an address from which it can be drawn as a picture. */
export const keepPicked = (file: File) => keepFile(URL.createObjectURL(file), file);
