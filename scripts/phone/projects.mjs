// Writes the native projects, as `npx expo prebuild` does, and looks for what a store or a phone would refuse.
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { run } from '../build.mjs';
import { root } from '../ready.mjs';

const require = createRequire(path.join(root, 'package.json'));
const { AndroidConfig } = require('expo/config-plugins');
const plist = createRequire(require.resolve('expo/config-plugins'))('@expo/plist').default;

const LINK_HOST = 'links.example';
const GOOGLE = '1234-abc';

/**
 * The permissions for which iOS wants a reason, by package. Without a reason it ends the app, and the store refuses it.
 */
const reasons = {
  'expo-contacts': ['NSContactsUsageDescription'],
  'expo-image-picker': ['NSCameraUsageDescription', 'NSPhotoLibraryUsageDescription'],
  'expo-local-authentication': ['NSFaceIDUsageDescription'],
  'expo-location': ['NSLocationWhenInUseUsageDescription'],
};

/** Written for the older architecture: React Native itself translates for them, as long as it still does. */
const translated = ['react-native-otp-verify'];

const problems = [];
const expect = (holds, problem) => holds || problems.push(problem);

const folder = mkdtempSync(path.join(tmpdir(), 'vantiro-projects-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
const read = (...names) => readFileSync(path.join(...names), 'utf8');
const { dependencies } = JSON.parse(read(root, 'package.json'));

async function writeProjects() {
  for (const name of ['app.json', 'package.json', 'index.ts', 'modules', 'src/platform/plugin.js', 'src/assets/app']) {
    mkdirSync(path.dirname(path.join(folder, name)), { recursive: true });
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  const env = {
    ...process.env,
    EXPO_PUBLIC_LINK_HOST: LINK_HOST,
    EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: `${GOOGLE}.apps.googleusercontent.com`,
  };
  const { code, output } = await run('npx', ['expo', 'prebuild', '--no-install'], { cwd: folder, env });
  if (code !== 0) throw new Error(`The native projects could not be written:\n${output}`);
}

async function checkAndroid() {
  const at = path.join(folder, 'android/app/src/main/AndroidManifest.xml');
  const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(at);
  const all = (list) => (list ?? []).map(({ $ }) => $);

  const declared = all(manifest['uses-permission']).filter((each) => each['tools:node'] !== 'remove');
  const names = declared.map((each) => each['android:name']);
  const asked = new Set(read(root, 'src/platform/permissions.ts').match(/android\.permission\.\w+/g));
  for (const name of [...asked, 'android.permission.POST_NOTIFICATIONS']) {
    expect(names.includes(name), `Android: ${name} is asked for, and not declared`);
  }

  const activity = AndroidConfig.Manifest.getMainActivityOrThrow({ manifest });
  const filters = (activity['intent-filter'] ?? []).map((filter) => ({ ...filter.$, data: all(filter.data) }));
  const opens = (scheme, host) =>
    filters.find(({ data }) =>
      data.some((each) => each['android:scheme'] === scheme && (!host || each['android:host'] === host)),
    );
  expect(opens('vantiro'), 'Android: links with the app’s own scheme don’t open it');
  expect(
    opens('https', LINK_HOST)?.['android:autoVerify'] === 'true',
    'Android: links to web pages don’t open the app',
  );

  const queried = (manifest.queries ?? []).flatMap(({ intent }) => (intent ?? []).flatMap(({ data }) => all(data)));
  for (const scheme of ['https', 'tel', 'mailto', 'whatsapp', 'geo', 'upi']) {
    expect(
      queried.some((each) => each['android:scheme'] === scheme),
      `Android: the app can’t find out which app opens "${scheme}:"`,
    );
  }
}

function checkIos() {
  const parse = (name) => plist.parse(read(folder, 'ios/Vantiro', name));
  const info = parse('Info.plist');
  for (const [name, keys] of Object.entries(reasons)) {
    if (!dependencies[name]) continue;
    for (const key of keys) expect(info[key]?.trim(), `iOS: ${name} needs a text for ${key}`);
  }
  const schemes = info.CFBundleURLTypes?.flatMap((type) => type.CFBundleURLSchemes) ?? [];
  expect(schemes.includes('vantiro'), 'iOS: links with the app’s own scheme don’t open it');
  expect(schemes.includes(`com.googleusercontent.apps.${GOOGLE}`), 'iOS: Google’s sign-in doesn’t find back');
  const domains = parse('Vantiro.entitlements')['com.apple.developer.associated-domains'] ?? [];
  expect(domains.includes(`applinks:${LINK_HOST}`), 'iOS: links to web pages don’t open the app');
  for (const scheme of ['whatsapp', 'itms-apps']) {
    expect(
      info.LSApplicationQueriesSchemes?.includes(scheme),
      `iOS: the app can’t find out whether an app opens "${scheme}:"`,
    );
  }
}

/**
 * Each package with native code, the app's own module too, is found by autolinking, and made for the architecture that
 * is left.
 */
async function checkPackages(os) {
  const link = async (command) => {
    const args = ['expo-modules-autolinking', command, '--json', '--platform', os];
    const { code, output } = await run('npx', args, { cwd: folder });
    if (code !== 0) throw new Error(`Autolinking failed for ${os}:\n${output}`);
    return JSON.parse(output.slice(output.indexOf('{')));
  };
  const modules = (await link('resolve')).modules.map(({ packageName }) => packageName);
  const others = Object.keys((await link('react-native-config')).dependencies);

  const isNative = (name) => name !== 'react-native' && existsSync(path.join(root, 'node_modules', name, os));
  for (const name of [...Object.keys(dependencies).filter(isNative), 'network-addresses']) {
    expect(modules.includes(name) || others.includes(name), `${os}: ${name} is not linked`);
  }
  for (const name of others.filter((each) => !modules.includes(each) && !translated.includes(each))) {
    const at = path.join(root, 'node_modules', name);
    const isNew = JSON.parse(read(at, 'package.json')).codegenConfig || existsSync(path.join(at, 'nitro.json'));
    expect(isNew, `${os}: ${name} is made for an architecture that is gone`);
  }
}

await writeProjects();
await checkAndroid();
checkIos();
await checkPackages('android');
await checkPackages('ios');
if (problems.length) console.log(problems.join('\n'));
process.exit(problems.length ? 1 : 0);
