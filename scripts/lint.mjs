// npm run lint: names that only some disks tell apart, then format and code, then the ways that imports may go, and files that nothing uses.
import { execFileSync, spawnSync } from 'node:child_process';
import { installMissing, root } from './ready.mjs';

await installMissing();

/** A Mac takes `Card.tsx` and `card.ts` for one module, and `Cards/` and `cards/` for one folder. */
function namesThatClash() {
  const git = (...args) => execFileSync('git', ['ls-files', '-z', ...args], { cwd: root, encoding: 'utf8' });
  const gone = new Set(git('--deleted').split('\0'));
  const spelled = new Map();
  const clashes = new Set();
  for (const file of git('--cached', '--others', '--exclude-standard').split('\0')) {
    if (!file || gone.has(file)) continue;
    const parts = file.replace(/(\.(web|ios|android))?\.[^./]+$/, '').split('/');
    for (let length = 1; length <= parts.length; length += 1) {
      const name = parts.slice(0, length).join('/');
      const known = spelled.get(name.toLowerCase()) ?? name;
      if (known !== name) clashes.add(`${known} and ${name} differ only by a capital: rename one.`);
      spelled.set(name.toLowerCase(), known);
    }
  }
  return [...clashes];
}

const clashes = namesThatClash();
for (const clash of clashes) console.error(clash);

const run = (...args) => spawnSync('npx', args, { cwd: root, stdio: 'inherit' }).status;
const results = [
  run('biome', 'check', '--error-on-warnings', '--max-diagnostics=none', '.'),
  run('depcruise', '--config', '.dependency-cruiser.cjs', 'src', 'backend'),
  run('knip', '--files', '--no-progress'),
];
process.exitCode = clashes.length || results.some((status) => status !== 0) ? 1 : 0;
