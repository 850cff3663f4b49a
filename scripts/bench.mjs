// npm run bench: each row beside its yardstick, measured in one run. It fails when a row is beyond its bound.
//   npm run bench -- 3     takes the median of 3 rounds instead of 5
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { installMissing, root } from './ready.mjs';

await installMissing();
const { large, small, writePeople } = await import('./bench/largeFamily.mjs');
const { questionLists } = await import('./bench/questions.mjs');
const { chromium } = await import('@playwright/test');
const { buildBrowserApp, exportForBrowser, webRoot } = await import('./build.mjs');
const { findBrowser } = await import('./browser.mjs');
const { startLocalBackend } = await import('./backend.mjs');

const rounds = Number(process.argv[2] ?? 5);
/** A text on the home of a user with policies, once its data has loaded. */
const HOME_TEXT = 'Your insurance coverage';
const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const repeat = async (measure) => {
  const values = [];
  for (let round = 0; round < rounds; round += 1) values.push(await measure());
  return median(values);
};

await buildBrowserApp();
const emptyRoot = path.join(root, 'dist/empty');
console.log('Building the empty app …');
await exportForBrowser('scripts/bench/empty', emptyRoot);

const scratch = mkdtempSync(path.join(tmpdir(), 'vantiro-bench-'));
const dataFile = path.join(scratch, 'backend.json');
writePeople(dataFile);
const { url, close } = await startLocalBackend({ port: 4160, dataFile, webRoot });
const empty = createServer((request, response) => {
  const file = path.join(emptyRoot, path.normalize(new URL(request.url, url).pathname));
  const at = existsSync(file) && path.extname(file) ? file : path.join(emptyRoot, 'index.html');
  response.setHeader('Content-Type', at.endsWith('.js') ? 'text/javascript' : 'text/html');
  response.setHeader('Content-Encoding', 'gzip');
  response.end(gzipSync(readFileSync(at)));
}).listen(0, '127.0.0.1');
await new Promise((resolve) => empty.once('listening', resolve));
const emptyUrl = `http://127.0.0.1:${empty.address().port}`;

const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--js-flags=--expose-gc'],
});

/**
 * How long the empty app takes to its first screen at full speed, in milliseconds, on the machine of the bounds. That one
 * stands for a phone when its processor is slowed 4 times, and any other at the rate that makes it as slow.
 */
const REFERENCE = 140;
let rate = 1;

async function withPage(use, { asPhone = false, storageState } = {}) {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 }, storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: asPhone ? rate : 1 });
  await page.addInitScript(() => {
    window.vantiro = { device: { splash: false } };
  });
  try {
    return await use(page, devtools);
  } finally {
    await context.close();
  }
}

/**
 * The milliseconds from the start of the load until this text, or any text, is on the page, and the size of the
 * compressed code that has loaded by then.
 */
const firstScreen = ({ address, text = '', storageState }) =>
  withPage(
    async (page) => {
      await page.addInitScript((wanted) => {
        const look = () => {
          const shown = document.querySelector('#root')?.textContent.trim() ?? '';
          if (!(wanted ? shown.includes(wanted) : shown)) return requestAnimationFrame(look);
          const took = performance.now();
          const files = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
          window.firstText = { took, code: files.reduce((sum, file) => sum + file.encodedBodySize, 0) };
        };
        requestAnimationFrame(look);
      }, text);
      await page.goto(address, { waitUntil: 'commit' });
      return page.waitForFunction(() => window.firstText).then((handle) => handle.jsonValue());
    },
    { asPhone: true, storageState },
  );

/** Measures several pages in turns, so that other work of the machine slows them all down alike. */
async function load(...pages) {
  const seen = pages.map(() => []);
  for (let round = 0; round < rounds * 2; round += 1) {
    for (const [at, each] of pages.entries()) seen[at].push(await firstScreen(each));
  }
  return seen.map((each) => ({
    took: median(each.map(({ took }) => took)),
    code: median(each.map(({ code }) => code)),
  }));
}

async function startAs(page, mobileNumber) {
  const ask = async (at, body) =>
    (await fetch(url + at, { method: body && 'POST', body: JSON.stringify(body) })).json();
  await ask(`/user/vantiro/sendOTP/${mobileNumber}`, {});
  const { code: otp } = await ask(`/__test/otp/${mobileNumber}`);
  const { data } = await ask('/user/vantiro/authenticateOTP', { mobileNumber, otp });
  await page.goto(url);
  await page.waitForFunction(() => window.vantiro.store);
  await page.evaluate((session) => window.vantiro.store.dispatch({ type: 'auth/stateChange', payload: session }), {
    ...data,
    mobileNumber,
    phoneLoginAccess: true,
    nextPage: 'HomePage',
  });
}

/** Waits until the code of the other screens has loaded too, which follows the home, and the page is idle. */
async function settle(page) {
  await page.waitForTimeout(3_000);
  await page.waitForFunction(
    () => performance.getEntriesByType('resource').at(-1).responseEnd < performance.now() - 1_000,
  );
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
}

async function openHomeAs(page, mobileNumber) {
  await startAs(page, mobileNumber);
  await page.evaluate(() => window.vantiro.open('Dashboard'));
  await page.getByText(HOME_TEXT).waitFor();
  await settle(page);
}

/** The browser's storage of a signed-in user who has seen the home. */
const signedIn = (mobileNumber) =>
  withPage(async (page) => {
    await openHomeAs(page, mobileNumber);
    return page.context().storageState();
  });

/** How long the processor is busy with a start that opens the home, and with the home's work soon after. */
const busyAtStart = (storageState) =>
  withPage(
    async (page, devtools) => {
      await devtools.send('Performance.enable');
      await page.goto(url);
      await page.getByText(HOME_TEXT).waitFor();
      await settle(page);
      const { metrics } = await devtools.send('Performance.getMetrics');
      return 1_000 * metrics.find(({ name }) => name === 'TaskDuration').value;
    },
    { asPhone: true, storageState },
  );

/** How many characters the home saves during half a minute without input, compared with all that is saved. */
const savedWhenIdle = () =>
  withPage(async (page) => {
    await openHomeAs(page, large);
    return page.evaluate(async () => {
      const { setItem } = Storage.prototype;
      let written = 0;
      Storage.prototype.setItem = function (key, value) {
        written += value.length;
        setItem.call(this, key, value);
      };
      await new Promise((resolve) => setTimeout(resolve, 30_000));
      return [written, Object.values(localStorage).join('').length];
    });
  });

/** One action on one slice of a tree of 3 MB, with its saving, compared with the writing of that slice alone. */
const save = () =>
  withPage(async (page) => {
    await startAs(page, '9000000003');
    return page.evaluate(async () => {
      const { store } = window.vantiro;
      const records = (length) => Array.from({ length }, (_, id) => ({ id, text: 'policy '.repeat(10) }));
      const fill = (stem, length) => store.dispatch({ type: stem, payload: { policies: records(length) } });
      for (const stem of ['Dashboard/fetchDashboardDataSuccess', 'UserProfile/fetchUserProfileDataSuccess']) {
        fill(stem, 15_000);
      }
      await new Promise((resolve) => setTimeout(resolve, 2_000));

      // The app saves in a timer, whose time belongs to the action.
      const later = window.setTimeout;
      const { setItem } = Storage.prototype;
      let wrote = false;
      let onWritten;
      Storage.prototype.setItem = function (...entry) {
        wrote = true;
        return setItem.apply(this, entry);
      };
      window.setTimeout = (step, wait, ...given) =>
        later(() => {
          const started = performance.now();
          wrote = false;
          step(...given);
          if (wrote) onWritten(performance.now() - started);
        }, wait);

      const times = { ours: [], own: [] };
      for (let time = 0; time < 15; time += 1) {
        // A tenth of the tree: small ones take less than the clock can tell.
        const payload = { data: records(3_000 + time) };
        const written = new Promise((resolve) => {
          onWritten = resolve;
        });
        const before = performance.now();
        store.dispatch({ type: 'addPolicy/stateChange', payload });
        const action = performance.now() - before;
        times.ours.push(action + (await written));

        // After the same pause, and with texts that haven't been read yet, because both change the time of a write.
        await new Promise((resolve) => later(resolve, 500));
        const slice = { ...store.getState().addPolicyState, data: records(3_000 + time) };
        const from = performance.now();
        setItem.call(localStorage, 'yardstick', JSON.stringify(slice));
        times.own.push(performance.now() - from);
      }
      const middle = (values) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)];
      return [middle(times.ours), middle(times.own)];
    });
  });

const routes = [
  ...['FastagHome', 'PucHome', 'MotorHome', 'CreditScore', 'CreditCard', 'AccessKey', 'AddPolicy', 'SosNavigator'],
  ...['ProfileNavigator', 'InsuranceNavigator', 'BharatBillPayNavigator', 'CalculatorNavigator'],
];

/** The page's memory after 60 screens have been opened and closed, compared with that after the first 20. */
const memory = () =>
  withPage(async (page, devtools) => {
    await startAs(page, '9000000002');
    await page.evaluate(() => window.vantiro.open('Dashboard'));
    const held = async () => {
      for (let time = 0; time < 3; time += 1) await devtools.send('HeapProfiler.collectGarbage');
      return (await devtools.send('Runtime.getHeapUsage')).usedSize;
    };
    const visit = async (count) => {
      for (let at = 0; at < count; at += 1) {
        await page.evaluate((route) => window.vantiro.open(route), routes[at % routes.length]);
        await page.waitForTimeout(150);
        await page.evaluate(() => window.vantiro.back());
        await page.waitForTimeout(50);
      }
    };
    await visit(20);
    const first = await held();
    await visit(40);
    return [await held(), first];
  });

/** The median time from a key to the picture with its letter, as the browser itself measures it (in steps of 8 ms). */
async function typing(page, field) {
  await field.click();
  await page.evaluate(() => {
    window.keys = [];
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'keydown') window.keys.push(duration);
    }).observe({ type: 'event', durationThreshold: 16 });
  });
  const pressed = 40;
  for (let at = 0; at < pressed; at += 1) {
    await page.keyboard.press(at % 8 < 4 ? String(at % 10) : 'Backspace');
    await page.waitForTimeout(120);
  }
  // The browser reports no key that it draws within 16 ms.
  const delays = await page.evaluate(() => window.keys);
  return median([...delays, ...Array(Math.max(0, pressed - delays.length)).fill(16)]);
}

const typingInForm = () =>
  withPage(
    async (page) => {
      await startAs(page, '9000000003');
      await page.evaluate(() => window.vantiro.open('UiKit'));
      await page.getByRole('button', { name: 'Forms' }).click();
      await page.getByRole('button', { name: 'Twenty fields' }).click();
      return typing(page, page.getByLabel('Sum insured (₹)').first());
    },
    { asPhone: true },
  );

const typingAlone = () =>
  withPage(
    async (page) => {
      await page.setContent('<input aria-label="bare">');
      return typing(page, page.getByLabel('bare'));
    },
    { asPhone: true },
  );

/** The share of frames that came in time during this work. */
async function frames(page, work) {
  await page.evaluate(() => {
    const times = [];
    const note = (time) => {
      times.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    window.frames60 = times;
  });
  await work();
  const times = await page.evaluate(() => window.frames60);
  const frame = 1_000 / 60;
  const expected = (times.at(-1) - times[0]) / frame;
  const late = times
    .slice(1)
    .reduce((sum, time, at) => sum + Math.max(0, Math.round((time - times[at]) / frame) - 1), 0);
  return (100 * (expected - late)) / expected;
}

const scroll = (devtools) => async () => {
  for (const yDistance of [-1_200, 1_200]) {
    await devtools.send('Input.synthesizeScrollGesture', { x: 180, y: 500, yDistance, speed: 1_000 });
  }
};

/** While the home is scrolled down and up, and while its features are chosen. */
const framesOfHome = () =>
  withPage(
    async (page, devtools) => {
      await openHomeAs(page, small);
      const scrolled = await frames(page, scroll(devtools));
      const tapped = await frames(page, async () => {
        for (const feature of ['Kinvara', 'Risk', 'Portfolio']) {
          await page.getByRole('tab', { name: feature }).first().click();
          await page.waitForTimeout(700);
        }
      });
      return { scrolled, tapped };
    },
    { asPhone: true },
  );

const framesOfList = () =>
  withPage(
    async (page, devtools) => {
      const line = '<p style="height:80px">A plain line of text</p>';
      await page.setContent(`<div style="height:800px;overflow:auto">${line.repeat(30)}</div>`);
      return frames(page, scroll(devtools));
    },
    { asPhone: true },
  );

const rows = [];
/** The bound is one of `times` the yardstick, or `most` or `least` in the row's own unit. */
function row(name, ours, yardstick, unit, { times = Infinity, most = Infinity, least = 0 } = {}) {
  const figure = (value) => `${value.toFixed(unit === 'ms' ? 1 : 0)} ${unit}`;
  const isHeld = ours <= most && ours >= least && ours / yardstick <= times;
  if (!isHeld) process.exitCode = 1;
  rows.push({
    row: name,
    ours: figure(ours),
    yardstick: figure(yardstick),
    times: (ours / yardstick).toFixed(2),
    bound: [
      times < Infinity && `at most ${times} times`,
      most < Infinity && `at most ${most} ${unit}`,
      least > 0 && `at least ${least} ${unit}`,
    ]
      .filter(Boolean)
      .join(', '),
    '': isHeld ? '' : 'BEYOND IT',
  });
}

console.log(`Measuring, ${rounds} rounds each …`);
const [{ took: fullSpeed }] = await load({ address: emptyUrl });
const fitting = (4 * REFERENCE) / fullSpeed;
rate = Math.max(1, fitting);
const slowed = `slowed ${rate.toFixed(1)} times`;
console.log(
  `The empty app took ${fullSpeed.toFixed(0)} ms at full speed, ${REFERENCE} ms on the machine of the bounds.`,
);

const kept = { small: await signedIn(small), large: await signedIn(large) };
const intoHome = (storageState) => ({ address: url, text: HOME_TEXT, storageState });
const [intro, home, largeHome, yardstick] = await load({ address: url }, intoHome(kept.small), intoHome(kept.large), {
  address: emptyUrl,
});
row(`load until the first screen, processor ${slowed}`, intro.took, yardstick.took, 'ms', { times: 1.75 });
row('code loaded before it, compressed', intro.code / 1024, yardstick.code / 1024, 'KB', { times: 1.75 });
row(`signed in: load until the home stands, ${slowed}`, home.took, yardstick.took, 'ms', { times: 3.3 });
row('code loaded before it, compressed', home.code / 1024, yardstick.code / 1024, 'KB', { most: 500 });
row('with a large family, beside a small one', largeHome.took, home.took, 'ms', { times: 1.5 });
const [busyLarge, busySmall] = [
  await repeat(() => busyAtStart(kept.large)),
  await repeat(() => busyAtStart(kept.small)),
];
row('the processor busy with that start, beside a small family', busyLarge, busySmall, 'ms', { times: 1.5 });
const [whenIdle, whole] = await savedWhenIdle();
row('saved by an idle home in 30 s, beside all that is saved', whenIdle, whole, 'letters', { most: 1_000 });
const [saved, written] = await save();
row('one action in a 3 MB tree, saving included', saved, written, 'ms', { times: 2 });
const [after60, after20] = await memory();
row('memory after 60 screens', after60 / 2 ** 20, after20 / 2 ** 20, 'MB', { times: 1.1 });
const lists = Array.from({ length: 2 * rounds }, questionLists);
const [built, copied] = [0, 1].map((at) => median(lists.map((times) => times[at])));
row('a hundred lists of questions, beside copies of them', built, copied, 'ms', { times: 4 });
const [inForm, alone] = [await typingInForm(), await typingAlone()];
row(`a key in a form of 20 fields until drawn, ${slowed}`, inForm, alone, 'ms', { most: 50 });
const ofHome = [];
const ofList = [];
for (let round = 0; round < rounds; round += 1) {
  ofHome.push(await framesOfHome());
  ofList.push(await framesOfList());
}
const scrolled = median(ofHome.map((each) => each.scrolled));
row(`frames in time while the home is scrolled, ${slowed}`, scrolled, median(ofList), '%', { least: 85 });
const tapped = median(ofHome.map((each) => each.tapped));
row(`frames in time while its features are chosen, ${slowed}`, tapped, median(ofList), '%', { least: 85 });

console.table(rows);
if (fitting < 1) {
  console.log(
    'This machine is slower than the phone: rows that say "slowed" may be beyond their bounds for that alone.',
  );
}
await browser.close();
await close();
empty.close();
