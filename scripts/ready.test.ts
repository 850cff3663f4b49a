/** @jest-environment node */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, existsSync, mkdirSync, mkdtempSync, readFileSync, realpathSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('a package that is gone is installed again, and an install that is stopped leaves no npm at work', async () => {
  const folder = realpathSync(mkdtempSync(path.join(tmpdir(), 'ready-')));
  const at = (name: string) => path.join(folder, name);
  for (const name of ['scripts', 'node_modules', 'bin']) mkdirSync(at(name));
  for (const name of ['ready.mjs', 'lock.mjs']) copyFileSync(path.join(__dirname, name), at(`scripts/${name}`));
  // npm's own list still names it.
  const list = JSON.stringify({ packages: { 'node_modules/gone': { version: '1.0.0' } } });
  for (const name of ['package-lock.json', 'node_modules/.package-lock.json']) writeFileSync(at(name), list);
  writeFileSync(at('bin/npm'), '#!/bin/sh\necho $$ > npm.new && mv npm.new npm.pid && exec sleep 60', { mode: 0o755 });

  const env = { ...process.env, PATH: `${at('bin')}:${process.env.PATH}` };
  const start = spawn(process.execPath, [at('scripts/ready.mjs')], { cwd: folder, env });
  while (!existsSync(at('npm.pid'))) await new Promise((resolve) => setTimeout(resolve, 20));
  start.kill('SIGINT');
  expect(await once(start, 'exit')).toEqual([1, null]);
  expect(() => process.kill(Number(readFileSync(at('npm.pid'), 'utf8')), 0)).toThrow('ESRCH');
});
