import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Resolves with whether the text was copied. */
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
};
