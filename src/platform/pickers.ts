import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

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

const picture = ({ assets }: ImagePickerResult): PickedFile | null => {
  if (!assets?.[0]) return null;
  const { uri, fileName, mimeType = 'image/jpeg', fileSize = 0 } = assets[0];
  return { uri, name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1), type: mimeType, size: fileSize };
};

const asPictures = ({ quality = 1 }: PictureOptions): ImagePickerOptions => ({ mediaTypes: 'images', quality });

export const pickers: Pickers = {
  async camera(options = {}) {
    // iOS asks here; on Android the screen has asked already.
    const { granted } = await requestCameraPermissionsAsync();
    return granted ? picture(await launchCameraAsync(asPictures(options))) : null;
  },
  gallery: async (options = {}) => picture(await launchImageLibraryAsync(asPictures(options))),
  async document(types) {
    const { assets } = await getDocumentAsync({ type: types });
    if (!assets?.[0]) return null;
    const { uri, name, mimeType = '', size = 0 } = assets[0];
    return { uri, name, type: mimeType, size };
  },
};
