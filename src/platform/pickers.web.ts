import { keepPicked } from './browserFiles';
import { phone } from './browserPhone';
import type { PickedFile, Pickers, PictureOptions } from './pickers';

function choose(types: string[], camera?: boolean) {
  const { pickedFile: given } = phone;
  if (given === 'cancel') return null;
  if (given !== 'ask') return new File([given.content], given.name, { type: given.type });

  const input = document.createElement('input');
  input.type = 'file';
  input.accept = types.join(',');
  if (camera) input.capture = 'environment';
  return new Promise<File | null>((resolve) => {
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });
}

async function shrink(file: File, { maxSide, quality = 1 }: PictureOptions) {
  const picture = maxSide && (await createImageBitmap(file).catch(() => undefined));
  if (!picture) return file;
  const scale = Math.min(1, maxSide / Math.max(picture.width, picture.height));
  const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const smaller = await canvas.convertToBlob({ type: file.type, quality });
  return new File([smaller], file.name, { type: smaller.type });
}

const asPicked = (file: File): PickedFile => ({
  uri: keepPicked(file),
  name: file.name,
  type: file.type,
  size: file.size,
});

async function takePicture(options: PictureOptions = {}, camera?: boolean) {
  const file = await choose(['image/*'], camera);
  return file && asPicked(await shrink(file, options));
}

export const pickers: Pickers = {
  camera: (options) => takePicture(options, true),
  gallery: (options) => takePicture(options),
  async document(types) {
    const file = await choose(types);
    return file && asPicked(file);
  },
};
