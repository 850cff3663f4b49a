// Builds the browser app into dist/web when its sources changed since the last build.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { dealLateCode } from './lateFiles.mjs';
import { alone } from './lock.mjs';
import { root } from './ready.mjs';

export const webRoot = path.join(root, 'dist/web');
const stamp = path.join(root, 'dist/web.hash');

const sources = [
  ...['src', 'public', 'index.ts', 'app.json', 'babel.config.js', 'metro.config.js'],
  ...['package.json', 'package-lock.json', 'scripts/build.mjs', 'scripts/lateFiles.mjs'],
  ...readdirSync(root).filter((name) => name.startsWith('.env')),
];

const filesOf = (at) =>
  statSync(at).isDirectory()
    ? readdirSync(at)
        .sort()
        .flatMap((name) => filesOf(path.join(at, name)))
    : /\.test\.tsx?$/.test(at)
      ? []
      : [at];

/** A text that changes with any source file or setting of the build. */
function sourcesHash() {
  const hash = createHash('sha256');
  for (const file of sources.flatMap((name) => filesOf(path.join(root, name)))) {
    hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

const isBuilt = (hash) => existsSync(webRoot) && existsSync(stamp) && readFileSync(stamp, 'utf8') === hash;

export const run = (command, args, options = {}) =>
  new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, ...options });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on('data', (text) => {
        output += text;
        options.onText?.(String(text));
      });
    }
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });

/** Builds an app for the browser; `npm run bench` builds its yardstick in the same way. */
export async function exportForBrowser(app, to) {
  const { code, output } = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', to, app], {
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      // Leaves out code that is never imported. The toolkit calls this experimental, but the browser tests run on this
      // build.
      EXPO_UNSTABLE_TREE_SHAKING: '1',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    },
  });
  if (code !== 0) throw new Error(`The browser app could not be built:\n${output}`);
}

export async function buildBrowserApp({ log = console.log } = {}) {
  if (isBuilt(sourcesHash())) return;
  await alone(path.join(root, 'dist/building'), async () => {
    const hash = sourcesHash();
    if (isBuilt(hash)) return;
    log('Building the browser app …');
    const fresh = path.join(root, 'dist/web.new');
    rmSync(fresh, { recursive: true, force: true });
    const started = Date.now();
    const ticking = setInterval(() => log(`  still building, ${Math.round((Date.now() - started) / 1000)} s`), 10_000);
    await exportForBrowser('.', fresh).finally(() => clearInterval(ticking));
    dealLateCode(fresh);
    rmSync(webRoot, { recursive: true, force: true });
    renameSync(fresh, webRoot);
    writeFileSync(stamp, hash);
    log(`Built in ${Math.round((Date.now() - started) / 1000)} s.`);
  });
}
