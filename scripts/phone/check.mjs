// The browser runs the browser's half of src/platform. Here the code of both phones runs, on phones made of fakes.
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startLocalBackend } from '../backend.mjs';
import { run } from '../build.mjs';

const folder = mkdtempSync(path.join(tmpdir(), 'vantiro-phones-'));
process.on('exit', () => rmSync(folder, { recursive: true }));
process.env.VANTIRO_OTP = '123456';
const backend = await startLocalBackend({ port: 4350, dataFile: path.join(folder, 'state.json') });

async function check(os) {
  const to = path.join(folder, os);
  const env = { ...process.env, EXPO_PUBLIC_BACKEND_HOST: 'https://backend.example' };
  const flags = ['--dev', '--no-minify', '--no-bytecode', '--output-dir', to];
  const built = await run('npx', ['expo', 'export', '-p', os, ...flags], { env });
  if (built.code !== 0) return built.output;
  const code = path.join(to, '_expo/static/js', os);
  const bundle = path.join(code, readdirSync(code)[0]);
  const phone = await run('node', [path.join(import.meta.dirname, 'signIn.mjs'), os, bundle, backend.url]);
  return phone.code === 0 ? '' : phone.output;
}

const failures = [await check('android'), await check('ios')].filter(Boolean);
if (failures.length) console.log(failures.join('\n'));
process.exit(failures.length ? 1 : 0);
