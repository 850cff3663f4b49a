import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import BlobUtil from 'react-native-blob-util';
import { pathIn } from './fileName';

export interface PickedFile {
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
  /** In bytes. */
  size: number;
}

export interface PictureOptions {
  /** 0 to 1; 1, the best, when left out. */
  quality?: number;
  /** The longest side in pixels; larger pictures are made smaller. */
  maxSide?: number;
}

/** Each gives null when the user leaves without picking, and fails when the phone can't do it. */
export interface Pickers {
  camera(options?: PictureOptions): Promise<PickedFile | null>;
  gallery(options?: PictureOptions): Promise<PickedFile | null>;
  /** `types` are MIME types, such as "application/pdf" or "image/*". */
  document(types: string[]): Promise<PickedFile | null>;
}

const nameIn = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

async function shrink(
  { uri, width, height }: ImagePickerAsset,
  maxSide: number,
  compress: number,
): Promise<PickedFile> {
  const size = width > height ? { width: maxSide } : { height: maxSide };
  const image = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  const smaller = await image.saveAsync({ format: SaveFormat.JPEG, compress });
  const stored = await BlobUtil.fs.stat(pathIn(smaller.uri));
  return { uri: smaller.uri, name: nameIn(smaller.uri), type: 'image/jpeg', size: stored.size };
}

async function picture({ assets }: ImagePickerResult, { maxSide, quality = 1 }: PictureOptions) {
  if (!assets?.[0]) return null;
  const { uri, fileName, mimeType = 'image/jpeg', fileSize = 0, width, height } = assets[0];
  if (maxSide && Math.max(width, height) > maxSide) return shrink(assets[0], maxSide, quality);
  return { uri, name: fileName ?? nameIn(uri), type: mimeType, size: fileSize };
}

const asPictures = ({ quality = 1 }: PictureOptions): ImagePickerOptions => ({ mediaTypes: 'images', quality });

export const pickers: Pickers = {
  async camera(options = {}) {
    // iOS asks here; on Android the screen has asked already.
    const { granted } = await requestCameraPermissionsAsync();
    return granted ? picture(await launchCameraAsync(asPictures(options)), options) : null;
  },
  gallery: async (options = {}) => picture(await launchImageLibraryAsync(asPictures(options)), options),
  async document(types) {
    const { assets } = await getDocumentAsync({ type: types });
    if (!assets?.[0]) return null;
    const { uri, name, mimeType = '', size = 0 } = assets[0];
    return { uri, name, type: mimeType, size };
  },
};
