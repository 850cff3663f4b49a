// Starts the local back-end in this process, on the wanted port or the next free one.
import { createServer } from 'node:net';
import path from 'node:path';
import { require as load } from 'tsx/cjs/api';
import { root } from './ready.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 50; port += 1) {
    if (await isFree(port)) {
      if (port !== wanted) console.log(`Port ${wanted} is in use; taking ${port}.`);
      return port;
    }
  }
  throw new Error(`No free port from ${wanted} to ${wanted + 49}. Name another one: npm start -- --port 9000`);
}

export async function startLocalBackend({ port, dataFile = path.join(root, '.data/backend.json'), webRoot }) {
  const { startBackend } = load('../backend/server.ts', import.meta.url);
  return startBackend({ port: await freePort(port), dataFile, webRoot });
}
