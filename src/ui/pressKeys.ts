import type { Role } from 'react-native';

interface KeyPress {
  /** Missing on a phone, where the system presses the control. */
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

/** Enter opens a link, and the space bar flips a switch. A browser does this only for its own controls. */
export const pressKeys = (role: Role) => (role === 'button' ? undefined : role === 'link' ? enter : space);
