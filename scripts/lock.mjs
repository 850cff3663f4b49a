// A lock for several processes: the second one waits until the first has finished.
import { mkdirSync, readFileSync, rmSync, statSync, utimes, writeFileSync } from 'node:fs';
import path from 'node:path';

const BEAT = 1_000;

/** The holder touches the file all the time, because its process number alone may belong to another program by now. */
function isHeld(file) {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0);
    return Date.now() - statSync(file).mtimeMs < 10 * BEAT;
  } catch {
    return false;
  }
}

/** Takes the lock until this process ends or calls the returned function. Undefined if another process has the lock. */
export function hold(file) {
  mkdirSync(path.dirname(file), { recursive: true });
  if (!isHeld(file)) rmSync(file, { force: true });
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
  } catch (error) {
    if (error.code === 'EEXIST') return undefined;
    throw error;
  }
  // The file may be gone, if somebody has emptied the folder.
  const beating = setInterval(() => utimes(file, new Date(), new Date(), () => undefined), BEAT).unref();
  return () => {
    clearInterval(beating);
    rmSync(file, { force: true });
  };
}

export async function alone(file, work) {
  let letGo = hold(file);
  if (!letGo) console.log('Waiting for another start, which is at the same work …');
  while (!letGo) {
    await new Promise((resolve) => setTimeout(resolve, 300));
    letGo = hold(file);
  }
  try {
    return await work();
  } finally {
    letGo();
  }
}
