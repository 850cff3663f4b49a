/** @jest-environment node */
import { mkdtempSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { firstState } from './people';
import { openStore } from './state';

test('a broken data file is put aside each time, and a file that was named by mistake is left alone', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const folder = mkdtempSync(path.join(tmpdir(), 'state-'));
  const dataFile = path.join(folder, 'data.json');
  const broken = ['{"form":2,"accounts":{"1', '{"form":2,"accounts":{"2'];
  for (const text of broken) {
    writeFileSync(dataFile, text);
    expect(openStore(dataFile, firstState).state.accounts).toHaveProperty('9000000002');
  }
  const kept = readdirSync(folder).map((name) => readFileSync(path.join(folder, name), 'utf8'));
  expect(broken.filter((text) => !kept.includes(text))).toEqual([]);

  writeFileSync(dataFile, 'export const mine = 1;');
  const device = path.join(folder, 'device');
  symlinkSync('/dev/null', device);
  const names = readdirSync(folder);
  for (const mistake of [dataFile, folder, device]) {
    expect(() => openStore(mistake, firstState)).toThrow('no file of the back-end');
  }
  expect(readdirSync(folder)).toEqual(names);
  expect(readFileSync(dataFile, 'utf8')).toBe('export const mine = 1;');
});
