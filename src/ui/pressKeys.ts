import type { Role } from 'react-native';

interface KeyPress {
  /** None on a phone, which presses by itself. */
  key?: string;
  repeat?: boolean;
  preventDefault: () => void;
  /** A field within it keeps its keys. */
  target: unknown;
  currentTarget: unknown;
}

const pressedBy = (pressing: string) => ({
  onKeyDown(event: KeyPress) {
    if (event.key !== pressing || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) (event.currentTarget as HTMLElement).click();
  },
});

const [enter, space] = [pressedBy('Enter'), pressedBy(' ')];

/** What a browser does by itself for its own buttons and links only: Enter opens a link, the space bar flips a switch. */
export const pressKeys = (role: Role) => (role === 'button' ? undefined : role === 'link' ? enter : space);
