import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Tells whether the text arrived. */
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
};
