// A phone made of fakes: the bundle of Android or iOS runs in this process, with React Native's own renderer. It keeps
// the views that the app draws, takes touches and typing, and collects what goes wrong. All views have the same size,
// and none moves.
import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import vm from 'node:vm';
import { device } from './device.mjs';
import { ask, expo, HEIGHT, line, turboModules, WIDTH } from './natives.mjs';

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

/** The renderer's own names of some views. */
const tagNames = { RCTText: 'Paragraph', AndroidTextInput: 'TextInput', RCTSinglelineTextInputView: 'TextInput' };

/** A stack shows only its last screen, and a tab bar the open one. */
const isCovered = (node, parent) =>
  node.viewName === 'RNSScreen' &&
  (parent.viewName === 'RNSScreenStack' ? parent.children.at(-1) !== node : node.props.activityState === 0);
const inSight = (node) => [
  node,
  ...node.children.flatMap((child) => (child.props.display === 'none' || isCovered(child, node) ? [] : inSight(child))),
];
/** iOS ends the app over some of these, such as a scale of 0 / 0 before the first layout. */
const hasNoNumber = (value) =>
  typeof value === 'number'
    ? !Number.isFinite(value)
    : typeof value === 'object' && value !== null && Object.values(value).some(hasNoNumber);
const textOf = ({ props, children }) => props.text ?? children.map(textOf).join('');
const namesIn = ({ routes, index = routes.length - 1 }) => {
  const { name, state } = routes[index];
  return [name, ...(state ? namesIn(state) : [])];
};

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

  const measured = new Set();
  /** Tells the app once how large each view is that wants to know. */
  function layOut({ tag: target, viewName, props, handle }) {
    if (!props.onLayout || measured.has(target)) return;
    measured.add(target);
    const height = props.flex === 1 || /ScrollView$/.test(viewName) ? HEIGHT : box[3];
    setTimeout(() => dispatch(handle, 'topLayout', { layout: { x: 0, y: 0, width: WIDTH, height }, target }), 0);
  }

  function show(nodes) {
    screen = nodes;
    walk((node, path) => {
      const { viewName, props } = node;
      layOut(node);
      if (viewName === 'RCTRawText' && !path.some((parent) => /Text/.test(parent.viewName))) {
        report(`The text "${props.text}" stands outside of a Text`);
      }
    });
  }

  const copy = (node, changes) => ({ ...node, children: [...node.children], ...changes });
  function checked(viewName, props) {
    for (const [name, value] of Object.entries(props ?? {})) {
      if (hasNoNumber(value)) report(`The "${name}" of ${viewName} holds no number`);
    }
    return props;
  }
  const withProps = (node, props) => ({ ...node.props, ...checked(node.viewName, props) });
  const box = [0, 0, WIDTH, 100];
  const nativeFabricUIManager = {
    createNode: (tag, viewName, _root, props, handle) => ({
      tag,
      viewName,
      props: { ...checked(viewName, props) },
      handle,
      children: [],
    }),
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

  /** In a turn of its own, so that no native module gets what fails then. */
  const emit = (...event) => setTimeout(() => callable.RCTDeviceEventEmitter?.().emit(...event), 0);

  /** The view as it stands on the screen, and those that it lies in. */
  function placeOf({ tag }) {
    let place;
    walk((node, path) => {
      if (node.tag === tag) place = { node, path };
    });
    return place;
  }
  /** By these a touch goes from a view to its parents, and a screen reader finds its way. */
  const dom = {
    linkRootNode: () => ({}),
    getParentNode: (node) => placeOf(node)?.path.at(-1)?.handle,
    getChildNodes: (node) => placeOf(node)?.node.children.map(({ handle }) => handle) ?? [],
    getTagName: ({ viewName }) => `RN:${tagNames[viewName] ?? viewName.replace('RCT', '')}`,
    getTextContent: textOf,
    measure: nativeFabricUIManager.measure,
  };

  const folder = mkdtempSync(path.join(tmpdir(), 'vantiro-phone-'));
  process.on('exit', () => rmSync(folder, { recursive: true }));
  const phone = device({ os, emit, folder, ask: (request) => ask(backend, request) });
  for (const each of Object.values(phone.blobUtil.getConstants())) mkdirSync(each);
  const moduleNamed = turboModules({ os, backend, emit, report, dom, phone });
  const natives = expo({ os, backend, phone });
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
      const found = screen.flatMap(inSight).findLast(fits);
      if (found) return found;
    }
    throw new Error(`${what} never came. On the screen: ${texts().join(' | ')}`);
  }

  const texts = () => screen.flatMap(inSight).flatMap((node) => (node.viewName === 'RCTText' ? textOf(node) : []));

  /** Only a bundle for development knows its modules by their files. */
  function navigator() {
    const { __r: require } = globalThis;
    const isIt = ([, { verboseName }]) => verboseName === 'src/navigation/navigation.ts';
    return require([...require.getModules()].find(isIt)[0]).navigationRef;
  }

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
    /** The line breaks while a web page loads. */
    async failPage() {
      const { handle, tag: target } = await find('A web page', ({ viewName }) => viewName === 'RNCWebView');
      dispatch(handle, 'topLoadingError', { target, url: '', code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
    },
    settings: phone.settings,
    /** An event of the phone itself, such as its back button. */
    emit,
    /** Opens any route above the home. */
    open(name, params) {
      const { key: target, index } = navigator().getRootState();
      if (index > 0) navigator().dispatch({ type: 'POP_TO_TOP', target });
      navigator().dispatch({ type: 'NAVIGATE', payload: { name, params }, target });
    },
    /** The route in front, with the screens inside it. */
    route: () => namesIn(navigator().getRootState()).join('/'),
    seeWayOn: () => find('A way on', ({ props }) => ['button', 'link', 'tab'].includes(props.role)),
    /** Until the app waits for no answer and draws no other text. */
    async rest() {
      for (let still = 0, last; still < 3; await pause(50)) {
        const now = texts().join();
        still = line.waiting || now !== last ? 0 : still + 1;
        last = now;
      }
    },
  };
}
