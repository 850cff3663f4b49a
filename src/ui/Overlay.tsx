import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type ReactNode,
  Suspense,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { onBackPress } from '@/navigation/back';
import { placeToReturn } from '@/platform/reader';
import { readFromTop } from '@/platform/readFromTop';
import { Boundary } from './Boundary';
import { Inert } from './Inert';
import { HeldTouches, holdTouches } from './touches';
import { useScreenFocus } from './useScreenFocus';

/** From the lowest to the highest, whatever the order in which they open. */
const LAYERS = ['sheet', 'prompt', 'lock', 'alert'] as const;

export type OverlayLayer = (typeof LAYERS)[number];

type OpenOverlay = {
  id: string;
  layer: OverlayLayer;
  /** The route key of the screen that opened it; none for the app's own overlays. */
  screen?: string;
  isShown: boolean;
  content: ReactNode;
  onClose?: () => void;
};

let overlays: OpenOverlay[] = [];
const listeners = new Set<() => void>();

const notify = () => {
  for (const listener of listeners) listener();
};

function update(next: OpenOverlay[]) {
  const before = topmost(overlays)?.id;
  overlays = next.toSorted((a, b) => LAYERS.indexOf(a.layer) - LAYERS.indexOf(b.layer));
  if (topmost(overlays)?.id !== before) holdTouches();
  notify();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const put = (overlay: OpenOverlay) =>
  update(
    overlays.some(({ id }) => id === overlay.id)
      ? overlays.map((other) => (other.id === overlay.id ? overlay : other))
      : [...overlays, overlay],
  );

const remove = (id: string) => update(overlays.filter((overlay) => overlay.id !== id));

const topmost = (list: OpenOverlay[]) => list.findLast(({ isShown }) => isShown);

type OverlayProps = {
  layer?: OverlayLayer;
  /**
   * The back button and Escape call it while this overlay is the topmost. Set the state to closed, and never toggle it.
   * Without `onClose` neither key does anything.
   */
  onClose?: () => void;
  children: ReactNode;
};

/**
 * Draws its children above all screens for as long as it is mounted: `{isOpen && <Overlay
 * onClose={close}>…</Overlay>}`. While the screen that opened it has lost the focus, it is out of sight and keeps its
 * state.
 */
export function Overlay({ layer = 'sheet', onClose, children }: OverlayProps) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isShown = useScreenFocus();

  useLayoutEffect(() => {
    const content = (
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    );
    put({ id, layer, screen: route?.key, isShown, content, onClose });
  }, [id, layer, navigation, route, isShown, children, onClose]);

  useLayoutEffect(() => () => remove(id), [id]);
  useEffect(placeToReturn, []);

  return null;
}

/** Whether the screen around the caller has a sheet open. Its content then stays drawn while its data reloads. */
export function useOverlayOpen() {
  const screen = useContext(NavigationRouteContext)?.key;
  const isOpen = () => overlays.some((overlay) => overlay.screen === screen);
  return useSyncExternalStore(subscribe, isOpen, isOpen);
}

/** Mounted once, around the navigator: it draws the overlays above its children. Only the topmost can be reached. */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const list = useSyncExternalStore(
    subscribe,
    () => overlays,
    () => overlays,
  );
  const top = topmost(list)?.id;
  const topView = useRef<ViewInstance>(null);

  useEffect(() => {
    if (!top) return;
    readFromTop(topView.current);
    const stop = onBackPress(() => {
      topmost(overlays)?.onClose?.();
      return true;
    }, 'overlay');
    return () => {
      stop();
      readFromTop();
    };
  }, [top]);

  return (
    <>
      <Inert when={Boolean(top)}>{children}</Inert>
      {list.map(({ id, isShown, content, onClose }) => (
        <Inert key={id} when={id !== top}>
          <View
            ref={id === top ? topView : undefined}
            style={[StyleSheet.absoluteFill, styles.layer, !isShown && styles.hidden]}
          >
            <Boundary wayOut={onClose && { title: 'Close', onPress: onClose }}>
              <Suspense fallback={null}>{content}</Suspense>
            </Boundary>
          </View>
        </Inert>
      ))}
      <HeldTouches />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
