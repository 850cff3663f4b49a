// npm test: every check, side by side where the cores allow it. The last line is their sum.
//   npm test -- types lint unit browser android phones projects     runs only the named ones
//   npm test -- browser panels                             of unit or browser tests, only the files of such a name
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { installMissing, root } from './ready.mjs';

const total = { passed: 0, failed: 0 };
// The last line in any case, also when the packages can't be installed.
process.on('exit', (code) => console.log(`${total.passed} passed, ${total.failed || Number(code !== 0)} failed`));

await installMissing();
const { buildBrowserApp, run } = await import('./build.mjs');
const { findBrowser } = await import('./browser.mjs');

const results = path.join(root, 'test-results');
mkdirSync(results, { recursive: true });
const env = { ...process.env, CI: '1', FORCE_COLOR: '0', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

/** A check that either holds or doesn't: counts as one. */
const single = async (command, args) => {
  const { code, output } = await run(command, args, { env });
  return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
};

/** A test runner that leaves its counts in a file. One that died before it could write them counts as a failure. */
const counted = async (args, file, read, more = {}) => {
  const at = path.join(results, file);
  rmSync(at, { force: true });
  const { code, output } = await run('npx', args, { env: { ...env, ...more } });
  try {
    const { passed, failed, notes } = read(JSON.parse(readFileSync(at, 'utf8')));
    return { passed, failed: code !== 0 && failed === 0 ? 1 : failed, notes, output };
  } catch {
    return { passed: 0, failed: 1, output };
  }
};

/** The browser tests that failed first and passed then. */
const flakyOf = (suites = []) =>
  suites.flatMap((suite) => [
    ...(suite.specs ?? [])
      .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
      .map(({ file, line, title }) => `${file}:${line} ${title}`),
    ...flakyOf(suite.suites),
  ]);

const asked = process.argv.slice(2);
/** All arguments that aren't names of checks are names of test files. */
const files = () => asked.filter((name) => !(name in checks));

const checks = {
  types: () => single('npx', ['tsc', '--noEmit', '-p', '.']),
  lint: () => single('node', ['scripts/lint.mjs']),
  unit: () =>
    counted(
      ['jest', ...files(), '--json', `--outputFile=${results}/unit.json`, '--maxWorkers=4'],
      'unit.json',
      (report) => ({
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
      }),
    ),
  browser: async () => {
    // Without a window, the tests take a fifth less time.
    const CHROME_PATH = findBrowser('chromium-headless-shell');
    // While `npm run dev` runs, its bundler saves the build: WEB_ROOT=http://localhost:8081.
    if (!process.env.WEB_ROOT) await buildBrowserApp({ log: () => {} });
    return counted(
      ['playwright', 'test', '-c', 'e2e/playwright.config.ts', ...files()],
      'browser.json',
      ({ stats, suites }) => ({
        passed: stats.expected + stats.flaky,
        failed: stats.unexpected,
        notes: flakyOf(suites).map((title) => `passed only on the second try: ${title}`),
      }),
      { CHROME_PATH },
    );
  },
  android: () => single('npx', ['expo', 'export', '-p', 'android', '--output-dir', path.join(root, 'dist/android')]),
  phones: () => single('node', ['scripts/phone/check.mjs']),
  projects: () => single('node', ['scripts/phone/projects.mjs']),
};

// The bundles and the browser tests each take several cores, so they follow one another.
const lanes = [
  ['types', 'lint', 'unit'],
  ['browser', 'android', 'phones', 'projects'],
];

if (files().length && !asked.includes('unit') && !asked.includes('browser')) {
  console.error(`There is no check "${files()[0]}": ${Object.keys(checks).join(', ')}.`);
  process.exit(2);
}

await Promise.all(
  lanes.map(async (lane) => {
    for (const name of lane.filter((each) => !asked.length || asked.includes(each))) {
      const started = Date.now();
      const result = await checks[name]().catch((error) => ({ passed: 0, failed: 1, output: error.message }));
      total.passed += result.passed;
      total.failed += result.failed;
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${name.padEnd(8)} ${result.passed} passed, ${result.failed} failed  (${seconds} s)`);
      for (const note of result.notes ?? []) console.log(`  ${note}`);
      if (result.failed) console.log(result.output);
    }
  }),
);
process.exitCode = total.failed ? 1 : 0;
