// npm run dev: the browser app with fast refresh, and the same back-end beside it.
import { spawn } from 'node:child_process';
import { installMissing, root } from './ready.mjs';

await installMissing();
const { startLocalBackend } = await import('./backend.mjs');
const { url } = await startLocalBackend({ port: 4150 });
console.log(`The back-end runs at ${url}; one-time passwords show here.`);
const expo = spawn('node', ['node_modules/expo/bin/cli', 'start', '--web'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, VANTIRO_DEV_BACKEND: url },
});
// The two end together.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
expo.on('close', (code) => process.exit(code ?? 0));
