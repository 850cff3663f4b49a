// A phone made of fakes: the bundle of Android or iOS runs in this process, with React Native's own renderer. It keeps
// the views that the app draws, takes touches and typing, and collects what goes wrong. Nothing is laid out or
// animated.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { expo, turboModules } from './natives.mjs';

const { setTimeout, clearTimeout } = globalThis;
export const pause = (time) => new Promise((resolve) => setTimeout(resolve, time));

/** Parts of Node that phones don't have, or get from React Native. */
const nodesOwn = [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'FormData',
  'Blob',
  'File',
  'WebSocket',
  'AbortController',
];
const more = ['AbortSignal', 'navigator', 'Event', 'EventTarget', 'MessageChannel', 'structuredClone', 'TextDecoder'];

const isHidden = (path) => path.some(({ props }) => props.display === 'none');
const textOf = ({ props, children }) => props.text ?? children.map(textOf).join('');

export async function startPhone({ os, bundle, backend, report }) {
  const callable = {};
  let screen = [];
  let dispatch;

  const walk = (visit, nodes = screen, path = []) => {
    for (const node of nodes) {
      visit(node, path);
      walk(visit, node.children, [...path, node]);
    }
  };

  function show(nodes) {
    screen = nodes;
    walk(({ viewName, props }, path) => {
      if (viewName === 'RCTRawText' && !path.some((parent) => /Text/.test(parent.viewName))) {
        report(`The text "${props.text}" stands outside of a Text`);
      }
    });
  }

  const copy = (node, changes) => ({ ...node, children: [...node.children], ...changes });
  const withProps = (node, props) => ({ ...node.props, ...props });
  const box = [0, 0, 360, 100];
  const nativeFabricUIManager = {
    createNode: (tag, viewName, _root, props, handle) => ({ tag, viewName, props: { ...props }, handle, children: [] }),
    cloneNode: (node) => copy(node),
    cloneNodeWithNewChildren: (node, children = []) => copy(node, { children: [...children] }),
    cloneNodeWithNewProps: (node, props) => copy(node, { props: withProps(node, props) }),
    cloneNodeWithNewChildrenAndProps: (node, ...given) => {
      const [children, props] = given.length > 1 ? given : [[], given[0]];
      return copy(node, { children: [...children], props: withProps(node, props) });
    },
    createChildSet: () => [],
    appendChild: (parent, child) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_root, set) => show(set),
    registerEventHandler: (handler) => {
      dispatch = handler;
    },
    measure: (_node, callback) => callback(...box, 0, 0),
    measureInWindow: (_node, callback) => callback(...box),
    getBoundingClientRect: () => box,
    dispatchCommand() {},
    setNativeProps() {},
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const emit = (...event) => callable.RCTDeviceEventEmitter?.().emit(...event);
  /** A touch goes from a view to its parents. */
  function parentOf({ tag }) {
    let parent;
    walk((node, path) => {
      if (node.tag === tag) parent = path.at(-1)?.handle;
    });
    return parent;
  }
  const moduleNamed = turboModules({ os, backend, emit, report, parentOf });
  const natives = expo({ os, backend });
  process.on('uncaughtException', (error) => report(error?.stack ?? error));
  process.on('unhandledRejection', (error) => report(error?.stack ?? error));

  for (const name of [...nodesOwn, ...more]) delete globalThis[name];
  Object.defineProperty(globalThis, 'process', { value: { env: {} }, writable: true, configurable: true });
  Object.assign(globalThis, {
    window: globalThis,
    // The app's messages there also arrive in `nativeLoggingHook`.
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => undefined])),
    expo: natives,
    nativeFabricUIManager,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => {
      callable[name] = get;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {}, Commands: {} }),
    __nativeComponentRegistry__hasComponent: (name) => name !== 'DebuggingOverlay',
    __turboModuleProxy: moduleNamed,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleNamed(String(name)) ?? undefined }),
    nativePerformanceNow: () => performance.now(),
    // Warnings count too.
    nativeLoggingHook: (text, level) => level >= 2 && report(text),
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
  });

  vm.runInThisContext(readFileSync(bundle, 'utf8').replace(/\/\/# source\w+=.*/g, ''), { filename: os });
  callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  /** The last match is on top. */
  async function find(what, fits) {
    for (const end = Date.now() + 20_000; Date.now() < end; await pause(50)) {
      let found;
      walk((node, path) => {
        if (!isHidden(path) && fits(node)) found = node;
      });
      if (found) return found;
    }
    throw new Error(`${what} never came. On the screen: ${texts().join(' | ')}`);
  }

  const texts = () => {
    const seen = [];
    walk((node, path) => node.viewName === 'RCTText' && !isHidden(path) && seen.push(textOf(node)));
    return seen;
  };

  const named = (label) => (node) =>
    node.props.accessibilityLabel === label || (node.viewName === 'RCTText' && textOf(node) === label);

  return {
    see: (label) => find(`"${label}"`, named(label)),
    async press(label) {
      const { handle, tag: target } = await find(`"${label}"`, named(label));
      for (const type of ['topTouchStart', 'topTouchEnd']) {
        const touch = { identifier: 0, pageX: 1, pageY: 1, target, timestamp: performance.now() };
        dispatch(handle, type, { ...touch, touches: type === 'topTouchStart' ? [touch] : [], changedTouches: [touch] });
        await pause(150);
      }
    },
    async type(text) {
      const { handle, tag: target } = await find('A text box', ({ viewName }) => /TextInput/.test(viewName));
      dispatch(handle, 'topChange', { text, target, eventCount: 1 });
      await pause(50);
    },
  };
}
