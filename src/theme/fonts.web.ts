import { Asset } from 'expo-asset';
import { dmSans, poppins } from './faces';

/** Names the faces to the browser, which fetches those that a text on the page is set in. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries({ ...dmSans, ...poppins })
    .map(
      ([name, face]) => `@font-face{font-family:"${name}";src:url("${Asset.fromModule(face).uri}");font-display:swap}`,
    )
    .join('');
  document.head.append(style);
}
