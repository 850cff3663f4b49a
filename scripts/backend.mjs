// Starts the local back-end in this process, on the wanted port or the next free one.
import { createServer } from 'node:net';
import path from 'node:path';
import { require as load } from 'tsx/cjs/api';
import { hold } from './lock.mjs';
import { root } from './ready.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

/** By default each port has a data file of its own, so that two back-ends don't overwrite each other's data. */
export async function startLocalBackend({ port: wanted, dataFile, webRoot }) {
  const { startBackend } = load('../backend/server.ts', import.meta.url);
  for (let port = wanted; port < wanted + 50; port += 1) {
    if (!(await isFree(port))) continue;
    const file = dataFile ?? path.join(root, `.data/${port}.json`);
    const letGo = hold(`${file}.lock`);
    if (!letGo && dataFile) throw new Error(`Another back-end keeps its state in ${file}: name another file.`);
    if (!letGo) continue;
    try {
      const backend = await startBackend({ port, dataFile: file, webRoot });
      if (port !== wanted) console.log(`Port ${wanted} is in use; taking ${port}, with the data in ${file}.`);
      return backend;
    } catch (error) {
      letGo();
      // Another program has taken the port meanwhile.
      if (error.code !== 'EADDRINUSE') throw error;
    }
  }
  throw new Error(`No free port from ${wanted} to ${wanted + 49}. Name another one: npm start -- --port 9000`);
}
