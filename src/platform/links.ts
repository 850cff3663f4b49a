import { Linking, Share } from 'react-native';

export interface Links {
  /** The link that started the app; null for an ordinary start. */
  launchLink(): Promise<string | null | undefined>;
  /** Links that arrive while the app runs. Gives the function that ends it. */
  onLink(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to the phone: a web page, "mailto:", "whatsapp:", "geo:" … Fails when no app takes it. */
  open(url: string): Promise<void>;
  /** Opens the dialer; blanks in the number don't matter. */
  dial(number: string | number): Promise<void>;
  /** Offers a text in the phone's share sheet; false when the user closed it. */
  share(text: { title?: string; message: string }): Promise<boolean>;
}

/** `canOpen` misses some apps, so `open` tries every address. */
export const links: Links = {
  launchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
  dial: (number) => Linking.openURL(`tel:${String(number).replace(/\s/g, '')}`),
  async share(text) {
    const { action } = await Share.share(text);
    return action === Share.sharedAction;
  },
};
