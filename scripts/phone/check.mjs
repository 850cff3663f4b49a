// The browser runs the browser's half of src/platform. Here the code of both phones runs, on phones made of fakes.
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startLocalBackend } from '../backend.mjs';
import { run } from '../build.mjs';

const folder = mkdtempSync(path.join(tmpdir(), 'vantiro-phones-'));
process.on('exit', () => rmSync(folder, { recursive: true }));
process.env.VANTIRO_OTP = '123456';

/** Gives the bundle, or what went wrong. */
async function build(os) {
  const to = path.join(folder, os);
  const env = { ...process.env, EXPO_PUBLIC_BACKEND_HOST: 'https://backend.example' };
  const flags = ['--dev', '--no-minify', '--no-bytecode', '--output-dir', to];
  const built = await run('npx', ['expo', 'export', '-p', os, ...flags], { env });
  const code = path.join(to, '_expo/static/js', os);
  return built.code === 0 ? { bundle: path.join(code, readdirSync(code)[0]) } : { failure: built.output };
}

/** With a back-end of its own, neither phone ends the other's session. */
const ports = { android: 4350, ios: 4400 };

async function tour(os, { bundle, failure }) {
  if (failure) return failure;
  const backend = await startLocalBackend({ port: ports[os], dataFile: path.join(folder, `${os}.json`) });
  const phone = await run('node', [path.join(import.meta.dirname, 'tour.mjs'), os, bundle, backend.url]);
  return phone.code === 0 ? '' : phone.output;
}

// The first phone runs while the bundle of the second is built.
const first = tour('android', await build('android'));
const failures = (await Promise.all([first, tour('ios', await build('ios'))])).filter(Boolean);
if (failures.length) console.log(failures.join('\n'));
process.exit(failures.length ? 1 : 0);
