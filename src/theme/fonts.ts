import { loadAsync } from 'expo-font';
import { dmSans, poppins } from './faces';

const load = (faces: Parameters<typeof loadAsync>[0]) => loadAsync(faces).catch(() => undefined);

/**
 * Ready when the first screens have their faces; the few texts in Poppins stand deeper in the app, and theirs follow.
 * A face that can't be read doesn't hold the app up: the phone's own stands in for it.
 */
export async function loadFonts(): Promise<void> {
  await load(dmSans);
  load(poppins);
}
