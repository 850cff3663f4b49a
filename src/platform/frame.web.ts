import { Dimensions, UIManager } from 'react-native';
import type { Size } from './frame';

const PHONE: Size = { width: 360, height: 800 };
/** A window wider than this is no phone's: the app then stands in its middle. */
export const WIDEST_PHONE = 500;

const isWide = window.innerWidth > WIDEST_PHONE;
const size: Size = isWide
  ? { width: PHONE.width, height: Math.min(PHONE.height, window.innerHeight) }
  : { width: window.innerWidth, height: window.innerHeight };

export const frame: Size & { screen: Size } = { ...size, screen: size };

/** The browser measures in the frame. */
export const stretch = (_now?: Size) => 1;

/**
 * The page itself gets the frame's size, so that whatever fills the page, or is fixed to it, stays inside the frame.
 * When the user zooms in, the window is smaller than the page, and scrolls.
 */
const css = `
html { width: ${size.width}px; height: ${size.height}px; margin: max(0px, calc((100vh - ${size.height}px) / 2)) auto 0;
  overflow: auto; background: #dfe3ea; }
body { height: 100%; margin: 0; position: relative; overflow: hidden; transform: translate(0); background: #fff;
  box-shadow: 0 0 24px #01091833; }`;

/**
 * A finger that comes down just beside a small button still presses it. A double tap selects neither pictures nor the
 * texts of buttons. The focus of the keyboard has a frame, unless the component draws its own.
 */
const touchCss = `
button::after { content: ''; position: absolute; inset: min(0px, calc((100% - 44px) / 2)); }
img, button { user-select: none; }
:where(:focus-visible) { outline: 2px solid #1e56ff; outline-offset: 2px; }`;

const style = document.createElement('style');
style.textContent = isWide ? css + touchCss : touchCss;
document.head.append(style);

if (isWide) {
  // All sizes are worked out once. So the page reloads if a phone that lay on its side at the start is turned upright.
  const upright = window.matchMedia(`(max-width: ${WIDEST_PHONE}px) and (pointer: coarse)`);
  upright.addEventListener('change', () => window.location.reload());

  // Libraries measure places in the window, and need them in the frame.
  const { measureInWindow } = UIManager;
  const measureInFrame: typeof measureInWindow = (node, callback) =>
    measureInWindow(node, (x, y, width, height) => {
      const { left, top } = document.body.getBoundingClientRect();
      callback(x - left, y - top, width, height);
    });
  Object.assign(UIManager, { measureInWindow: measureInFrame });
}

// A phone's window keeps its size, also when the keyboard opens.
const metrics = { ...size, scale: window.devicePixelRatio, fontScale: 1 };
Dimensions.get = () => metrics;
Dimensions.addEventListener = () => ({ remove: () => undefined }) as ReturnType<typeof Dimensions.addEventListener>;
