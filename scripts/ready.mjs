// Installs what package-lock.json names when node_modules lacks it or holds other versions.
// Versions are compared, not dates: right after another branch, one's own `npm install` and an interrupted one.
import { spawn } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { alone } from './lock.mjs';

const { node } = process.versions;
const isBefore = (version) => node.localeCompare(version, undefined, { numeric: true }) < 0;
// The same as in "engines" of package.json.
if (isBefore('20.19.4') || (!isBefore('21') && isBefore('22.13'))) {
  stop(`Vantiro needs Node.js 20.19.4 or newer, of line 22 at least 22.13. This is ${node}.`);
}

export const root = path.resolve(import.meta.dirname, '..');

function stop(reason) {
  console.error(reason);
  process.exit(1);
}

const ends = ['SIGINT', 'SIGTERM', 'SIGHUP'];

const packages = (file) => {
  try {
    return JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;
  } catch {
    return {};
  }
};

function isMissing() {
  const wanted = packages('package-lock.json');
  const held = packages('node_modules/.package-lock.json');
  // npm's own list also names packages that were deleted since.
  const isHere = (at) => wanted[at].version === held[at]?.version && existsSync(path.join(root, at, 'package.json'));
  return Object.keys(wanted).some((at) => at && !wanted[at].optional && !isHere(at));
}

export async function installMissing() {
  try {
    accessSync(root, constants.W_OK);
  } catch {
    stop(`${root} can't be written to, and that is where packages and builds go.`);
  }
  if (!isMissing()) return;
  await alone(path.join(root, 'dist/installing'), async () => {
    if (!isMissing()) return;
    console.log('Installing the packages that package-lock.json names (about a minute) …');
    const npm = spawn('npm', ['ci', '--no-audit', '--no-fund'], { cwd: root, stdio: 'inherit' });
    // After Ctrl+C npm would go on for a minute, and the next start would install beside it.
    const end = () => npm.kill('SIGKILL');
    for (const signal of ends) process.on(signal, end);
    const code = await new Promise((resolve) => npm.on('close', resolve));
    for (const signal of ends) process.off(signal, end);
    if (npm.killed) stop('Stopped. The next start installs them anew.');
    if (code !== 0) stop('The packages could not be installed; npm says above why.');
  });
}

if (process.argv[1] === import.meta.filename) await installMissing();
