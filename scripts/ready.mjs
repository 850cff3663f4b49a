// Installs what package-lock.json names when node_modules lacks it or holds other versions.
// Versions are compared, not dates: right after another branch, one's own `npm install` and an interrupted one.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { alone } from './lock.mjs';

export const root = path.resolve(import.meta.dirname, '..');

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
  return Object.keys(wanted).some((at) => at && !wanted[at].optional && wanted[at].version !== held[at]?.version);
}

export async function installMissing() {
  if (!isMissing()) return;
  await alone(path.join(root, 'dist/installing'), async () => {
    if (!isMissing()) return;
    console.log('Installing the packages that package-lock.json names (about a minute) …');
    const npm = spawn('npm ci --no-audit --no-fund', { cwd: root, stdio: 'inherit', shell: true });
    const code = await new Promise((resolve) => npm.on('close', resolve));
    if (code === 0) return;
    console.error('The packages could not be installed; npm says above why.');
    process.exit(1);
  });
}

if (process.argv[1] === import.meta.filename) await installMissing();
