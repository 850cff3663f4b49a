// One at a time, over several processes: whoever comes second waits for the first.
import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const BEAT = 1_000;

/** Who holds it touches it all the time. Its process number alone may belong to another program by now. */
function isHeld(file) {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0);
    return Date.now() - statSync(file).mtimeMs < 10 * BEAT;
  } catch {
    return false;
  }
}

export async function alone(file, work) {
  mkdirSync(path.dirname(file), { recursive: true });
  for (let hasTold = false; ; ) {
    try {
      writeFileSync(file, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (!isHeld(file)) {
      rmSync(file, { force: true });
      continue;
    }
    if (!hasTold) console.log('Waiting for another start, which is at the same work …');
    hasTold = true;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  const beating = setInterval(() => utimesSync(file, new Date(), new Date()), BEAT);
  try {
    return await work();
  } finally {
    clearInterval(beating);
    rmSync(file, { force: true });
  }
}
