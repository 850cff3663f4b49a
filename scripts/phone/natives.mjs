// Fakes of a phone's native modules. Each does just enough for the app to run.
import { randomUUID, webcrypto } from 'node:crypto';
import { promises as disk } from 'node:fs';
import http from 'node:http';
import { createRequire } from 'node:module';
import { performance } from 'node:perf_hooks';

const { setTimeout, clearTimeout } = globalThis;

export const WIDTH = 360;
export const HEIGHT = 800;
const SCALE = 3;

const nothing = () => undefined;

/** A module that has every method: those that are given, and others that do nothing. */
const mute = (given = {}) =>
  new Proxy(given, {
    get(_, name) {
      if (name in given) return given[name];
      return name === 'getConstants' ? () => ({}) : name === 'then' ? undefined : nothing;
    },
  });

/** How many requests wait for their answer. */
export const line = { waiting: 0 };

/** Node's own `fetch` lives on timers that the app replaces. All hosts are the local back-end. */
export async function ask(backend, { method, url, headers = {}, body }) {
  const { pathname, search } = new URL(url);
  line.waiting += 1;
  return new Promise((resolve, reject) => {
    const length = body === undefined ? {} : { 'content-length': Buffer.byteLength(body) };
    // Without an agent each request has its own connection: the back-end may be closing an older one, which would fail.
    const request = http.request(
      backend + pathname + search,
      { method, headers: { ...headers, ...length }, agent: false },
      (reply) => {
        const parts = [];
        reply.on('data', (part) => parts.push(part));
        reply.on('end', () =>
          resolve({ status: reply.statusCode, headers: reply.headers, body: Buffer.concat(parts) }),
        );
      },
    );
    request.on('error', reject);
    request.end(body);
  }).finally(() => {
    line.waiting -= 1;
  });
}

/** A text, or a form whose files lie on the phone. Android refuses what doesn't say its type. */
async function bodyOf({ data, headers }, isAndroid) {
  const type = Object.keys(headers).find((name) => name.toLowerCase() === 'content-type');
  if (data?.string !== undefined && !type && isAndroid) {
    throw new Error('Payload is set but no content-type header specified');
  }
  if (!data?.formData) return { headers, body: data?.string };
  const boundary = randomUUID();
  const parts = [];
  for (const { headers: own, string, uri } of data.formData) {
    const pairs = isAndroid ? own : Object.entries(own);
    if (uri && !pairs.some(([name]) => name === 'content-type')) throw new Error('A file needs a content-type header.');
    parts.push(`--${boundary}`, ...pairs.map((pair) => pair.join(': ')), '');
    parts.push(uri ? await disk.readFile(decodeURIComponent(uri.replace('file://', ''))) : string);
  }
  const body = Buffer.concat([...parts, `--${boundary}--`].flatMap((part) => [Buffer.from(part), Buffer.from('\r\n')]));
  const { [type]: _, ...others } = headers;
  return { headers: { ...others, 'content-type': `multipart/form-data; boundary=${boundary}` }, body };
}

/** Moves no view, but says when each would have arrived. */
function animations() {
  const running = new Map();
  return {
    // Without it, Android's half is asked like the one of iOS.
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(id, _node, { frames = [], toValue, iterations = 1 }, onEnd) {
      const end = () => onEnd({ finished: true, value: toValue });
      if (iterations > 0) running.set(id, setTimeout(end, frames.length * 16 * iterations));
    },
    stopAnimation: (id) => clearTimeout(running.get(id)),
  };
}

/** React Native's own modules and those of its libraries. null: this phone has no such module. */
export function turboModules({ os, backend, emit, report, dom, phone }) {
  const isAndroid = os === 'android';
  const inPixels = { width: WIDTH * SCALE, height: HEIGHT * SCALE, scale: SCALE, fontScale: 1, densityDpi: 480 };
  const inPoints = { width: WIDTH, height: HEIGHT, scale: SCALE, fontScale: 1 };

  async function send(id, { method, url, headers, data, responseType }) {
    try {
      const reply = await ask(backend, { method, url, ...(await bodyOf({ data, headers }, isAndroid)) });
      emit('didReceiveNetworkResponse', [id, reply.status, reply.headers, url]);
      emit('didReceiveNetworkData', [id, reply.body.toString(responseType === 'text' ? 'utf8' : 'base64')]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }
  let requests = 0;

  const linking = { getInitialURL: async () => null, openURL: async () => true, canOpenURL: async () => true };
  const known = {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 0, prerelease: null },
        ...(isAndroid ? { Version: 34, Release: '14' } : { osVersion: '18.0', interfaceIdiom: 'phone' }),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: isAndroid,
        Dimensions: isAndroid
          ? { windowPhysicalPixels: inPixels, screenPhysicalPixels: inPixels }
          : { window: inPoints, screen: inPoints },
      }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          insets: { top: 24, left: 0, right: 0, bottom: 16 },
          frame: { x: 0, y: 0, width: WIDTH, height: HEIGHT },
        },
      }),
    },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer) => answer({ app_state: 'active' }),
      addListener: nothing,
      removeListeners: nothing,
    },
    Appearance: { getColorScheme: () => 'light', addListener: nothing, removeListeners: nothing },
    SourceCode: { getConstants: () => ({ scriptURL: 'http://localhost:8081/index.bundle' }) },
    SettingsManager: { getConstants: () => ({ settings: {} }), setValues: nothing, deleteValues: nothing },
    IntentAndroid: isAndroid ? linking : null,
    LinkingManager: isAndroid ? null : { ...linking, addListener: nothing, removeListeners: nothing },
    Networking: {
      sendRequest: isAndroid
        ? (method, url, id, headers, data, responseType) =>
            send(id, { method, url, headers: Object.fromEntries(headers), data, responseType })
        : (request, started) => {
            requests += 1;
            started(requests);
            send(requests, request);
          },
      abortRequest: nothing,
      addListener: nothing,
      removeListeners: nothing,
    },
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: mute(animations()),
    NativeMicrotasksCxx: { queueMicrotask: globalThis.queueMicrotask },
    NativePerformanceCxx: mute({ now: () => performance.now() }),
    NativeDOMCxx: mute(dom),
    // Every flag keeps its usual value.
    NativeReactNativeFeatureFlagsCxx: {},
    ExceptionsManager: { reportException: ({ message }) => report(message), dismissRedbox: nothing },
    NitroModules: {
      install() {
        globalThis.NitroModulesProxy = keyValueStore();
      },
    },
    RNPermissions: phone.permissions,
    ReactNativeBlobUtil: mute(phone.blobUtil),
    RNGestureHandlerModule: mute({ install: () => true }),
    // The package that reads the code from the text message has no native module on iOS.
    OtpVerify: isAndroid
      ? {
          getOtp: async () => true,
          requestHint: () => new Promise(nothing),
          addListener: nothing,
          removeListeners: nothing,
        }
      : null,
  };
  // These are development tools, or would have to return real data.
  const absent =
    /^(EXDevLauncher|ExpoUpdates|EXUpdates|ExpoModulesCore|MyEventEmitter|NativeUnimoduleProxy|ReactDevTools.*|HeadlessJsTaskSupport|Native(Intersection|Mutation)ObserverCxx|BlobModule|ExponentConstants|AccessibilityManager)$/;
  return (name) => {
    if (!(name in known)) known[name] = absent.test(name) ? null : mute();
    return known[name];
  };
}

function keyValueStore() {
  const kept = new Map();
  const store = {
    getString: (key) => kept.get(key),
    set: (key, value) => void kept.set(key, value),
    remove: (key) => kept.delete(key),
    getAllKeys: () => [...kept.keys()],
    checkContentChanged: nothing,
    addOnValueChangedListener: () => ({ remove: nothing }),
  };
  const objects = {
    MMKVPlatformContext: { getBaseDirectory: () => '/', getAppGroupDirectory: nothing },
    MMKVFactory: { initializeMMKV: nothing, createMMKV: () => store, deleteMMKV: () => false },
  };
  const { version } = createRequire(import.meta.url)('react-native-nitro-modules/package.json');
  return {
    version,
    createHybridObject: (name) => objects[name],
    hasHybridObject: () => true,
    isHybridObject: () => true,
  };
}

/** The modules of the Expo packages, and the classes that they are made of. */
export function expo({ os, backend, phone }) {
  class EventEmitter {
    addListener = () => ({ remove: nothing });
    removeListener() {}
    removeAllListeners() {}
    emit() {}
  }
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}
  class NativeResponse extends SharedObject {
    get status() {
      return this.reply.status;
    }
    get _rawHeaders() {
      return Object.entries(this.reply.headers);
    }
    text = async () => this.reply.body.toString();
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method }) {
      this.response.reply = await ask(backend, { method, url });
    }
    cancel() {}
  }
  class Contact extends SharedObject {
    static getAllDetails = phone.allContacts;
  }
  const keyStore = new Map();
  const modules = {
    ExpoSecureStore: {
      getValueWithKeySync: (key) => keyStore.get(key) ?? null,
      setValueWithKeySync: (value, key) => void keyStore.set(key, value),
    },
    ExpoCrypto: { getRandomValues: (bytes) => webcrypto.getRandomValues(bytes), randomUUID },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExponentConstants: {
      statusBarHeight: 24,
      manifest: '{}',
      executionEnvironment: 'bare',
      getWebViewUserAgentAsync: async () => 'A phone',
    },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => undefined },
    ExpoAsset: { downloadAsync: async () => 'file:///asset' },
    ExpoApplication: { nativeBuildVersion: '1' },
    ExpoDevice: { osName: os, osVersion: '14', deviceName: 'Asha’s phone', deviceType: 1, platformApiLevel: 34 },
    ExpoSplashScreen: { hide: nothing, preventAutoHideAsync: async () => true },
    ExpoLocalAuthentication: { getEnrolledLevelAsync: async () => 0, cancelAuthenticate: async () => undefined },
    ExpoLocation: phone.location,
    ExpoDocumentPicker: phone.documentPicker,
    ExpoNetwork: { getIpAddressAsync: async () => '192.168.1.7' },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoContactsNext: { Contact },
    ExpoImageManipulator: { Context: SharedObject, Image: SharedRef },
  };
  for (const name of ['ExpoClipboard', 'ExpoHaptics', 'ExpoSharing']) modules[name] = {};
  for (const each of Object.values(modules)) Object.setPrototypeOf(each, NativeModule.prototype);
  return {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
