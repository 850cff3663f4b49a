// Makes the short videos of the still pictures in ../tips.ts: the steps come in one by one.
//   node backend/files/videos/write.mjs BACK-END-ADDRESS [NAME …]      (needs ffmpeg and a Chromium in CHROME_PATH)
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { chromium } from 'playwright-core';

const all = ['sos', 'breakdown', 'flat-tyre', 'accident', 'hot-engine', 'flooded-road', 'failing-brakes'];
const [address, ...named] = process.argv.slice(2);
const RATE = 12;
const SECONDS = 20;

/** Draws the picture as it is at that second. */
function draw(second) {
  const parts = [...document.querySelector('svg').children];
  const place = (part, x, y, opacity) => {
    part.style.transform = `translate(${x}px, ${y}px)`;
    part.style.opacity = opacity;
  };
  const eased = (from) => 1 - (1 - Math.min(1, Math.max(0, second - from))) ** 3;
  // Each of the three steps is a disc, its number and its words.
  parts.slice(-9).forEach((part, index) => {
    const arrived = eased(2 + Math.floor(index / 3) * 5);
    place(part, (1 - arrived) * 60, 0, arrived);
  });
  // Between the ground and the steps: two clouds, the title, and what the video is about.
  const [firstCloud, secondCloud, title, ...things] = parts.slice(4, -9);
  place(firstCloud, -second * 2, 0, 1);
  place(secondCloud, second * 2, 0, 1);
  place(title, 0, 0, eased(0.2));
  things.forEach((thing, index) => {
    const arrived = eased(0.4 + index * 0.25);
    place(thing, 0, (1 - arrived) * 40 + Math.sin(second * 2 + index) * 2, arrived);
  });
}

const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH });
const page = await browser.newPage({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 1.5 });
for (const name of named.length ? named : all) {
  const svg = await (await fetch(`${address}/files/tips/${name}.svg`)).text();
  // A group of its own around each part, because a style takes the place of a part's own transform.
  await page.setContent(`<body style="margin:0">${svg}</body>`);
  await page.evaluate(() => {
    const root = document.querySelector('svg');
    for (const part of [...root.children]) {
      const group = document.createElementNS('http://www.w3.org/2000/svg', 'g');
      part.replaceWith(group);
      group.append(part);
    }
  });
  const output = path.join(import.meta.dirname, `${name}.mp4`);
  const ffmpeg = spawn(
    'ffmpeg',
    ['-y', '-f', 'image2pipe', '-framerate', `${RATE}`, '-i', '-', '-pix_fmt', 'yuv420p', '-crf', '28'].concat([
      '-preset',
      'veryslow',
      '-movflags',
      '+faststart',
      '-loglevel',
      'error',
      output,
    ]),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let frame = 0; frame < RATE * SECONDS; frame += 1) {
    await page.evaluate(draw, frame / RATE);
    if (!ffmpeg.stdin.write(await page.screenshot())) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, 'close');
}
await browser.close();
