// Installs what package-lock.json names when node_modules lacks it or holds other versions.
// Versions are compared, not dates: right after another branch, one's own `npm install` and an interrupted one.
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.resolve(import.meta.dirname, '..');

const packages = (file) => {
  try {
    return JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;
  } catch {
    return {};
  }
};

export function installMissing() {
  const wanted = packages('package-lock.json');
  const held = packages('node_modules/.package-lock.json');
  const missing = Object.keys(wanted).some(
    (at) => at && !wanted[at].optional && wanted[at].version !== held[at]?.version,
  );
  if (!missing) return;
  console.log('Installing the packages that package-lock.json names (about a minute) …');
  execSync('npm ci --no-audit --no-fund', { cwd: root, stdio: 'inherit' });
}

if (process.argv[1] === import.meta.filename) installMissing();
