/*
 * Builds one HTML page when the module loads, so each visit gets the same string and the inline
 * script does the rest in the browser. The script counts ticked boxes and runs the breathing
 * exercise, in which timer is also the sign that it is running: a second press of the button stops
 * it. The exercise has 60000 / 4000 = 15 turns, the first at once and the last after 56 seconds;
 * the call at 60 seconds ends it. CHANGE matches the 4s transition of the circle, so the two must
 * change together.
 */
import { dmSans } from '@/assets/dmSans';
import { disc, put, red, white, yellow } from '@/assets/drawings';
import { standing } from '@/assets/motifs/people';
import { bush, cloud, hills, trees } from '@/assets/motifs/places';
import { svg } from './svg';

/**
 * SVG paints later shapes over earlier ones, so the order matters: the sky comes first, then the
 * sun, cloud and hills, then the plants, and the person last, in front of them all. The style
 * makes the picture as wide as the page, and display: block avoids the gap that a browser leaves
 * below an inline picture.
 */
const park = svg(
  360,
  150,
  `<path fill="#E6EEFE" d="M0 0h360v150H0Z"/>${disc(22, yellow, 300, 38)}${put(76, 40, cloud(white), 0.7)}${put(180, 150, hills())}` +
    `${put(62, 146, trees.mango(), 0.9)}${put(304, 148, trees.ashoka(), 0.8)}${put(262, 148, bush(), 0.8)}` +
    put(180, 148, standing({ shirt: red, pose: 'cheer', hair: 'long', wear: 'kurta' }), 1.1),
  ' style="display: block; width: 100%; height: auto"',
);

/**
 * Each text becomes a label with a checkbox. The script takes its total from the inputs that it
 * finds in the page, so a habit can be added here without changing the script: with three habits,
 * one tick gives "1 of 3 done". An input added elsewhere in the page would be counted as a habit
 * too.
 */
const habits = ['Walk 7,000 steps', 'Drink eight glasses of water', 'Sleep for seven hours'];

/** Stands in for the pages of the wellness programme. They keep nothing: each visit begins anew. */
export const wellnessPage = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Wellness</title>
<style>
  ${dmSans}
  body { margin: 0; background: #f4f8ff; color: #374257; font: 14px/21px 'DM Sans', sans-serif; }
  main { display: grid; gap: 12px; max-width: 480px; margin: 0 auto; padding: 16px; }
  h1 { margin: 8px 0 4px; color: #070c1a; font-size: 20px; line-height: 26px; }
  h2 { margin: 0 0 8px; color: #070c1a; font-size: 16px; line-height: 22px; }
  p { margin: 0; }
  section { padding: 16px; border: 1px solid #dde0ee; border-radius: 12px; background: #fff; }
  label { display: flex; align-items: center; gap: 12px; min-height: 44px; color: #070c1a; }
  input { width: 20px; height: 20px; margin: 0; accent-color: #0eb26e; }
  .calm { display: flex; align-items: center; gap: 16px; }
  .calm div { flex: 1; }
  #breath { display: grid; place-items: center; width: 96px; height: 96px; border-radius: 50%; background: #e6eefe;
    color: #1e56ff; font-weight: 700; transform: scale(.7); transition: transform 4s ease-in-out; }
  #breath.in { transform: scale(1); }
  button { margin-top: 12px; height: 44px; padding: 0 20px; border: 0; border-radius: 12px; background: #1e56ff; color: #fff;
    font: 700 14px 'DM Sans', sans-serif; }
  a { color: #1e56ff; font-weight: 700; text-decoration: none; white-space: nowrap; }
</style>
${park}
<main>
  <div><h1>A little every day</h1><p>Three habits do more for your health than one hard week.</p></div>
  <section>
    <h2>Today</h2>
    ${habits.map((habit) => `<label><input type="checkbox">${habit}</label>`).join('')}
    <p id="done" role="status">Tick what you have done.</p>
  </section>
  <section class="calm">
    <div>
      <h2>One minute of calm</h2>
      <p id="hint">Breathe with the circle.</p>
      <button id="start">Start</button>
    </div>
    <div id="breath" style="flex: none">Ready</div>
  </section>
  <section>
    <h2>Your yearly health check is free</h2>
    <p>Blood, blood pressure, heart and eyes, near your home. Book it by phone: <a href="tel:18002004100">1800 200 4100</a></p>
  </section>
</main>
<script>
  const at = (id) => document.getElementById(id);
  const boxes = [...document.querySelectorAll('input')];
  for (const box of boxes) box.onchange = () => {
    const count = boxes.filter((each) => each.checked).length;
    at('done').textContent = count === boxes.length ? 'All done. See you tomorrow!' : count + ' of ' + boxes.length + ' done';
  };

  const CHANGE = 4000;
  let timer;
  const stop = (hint) => {
    clearInterval(timer);
    timer = undefined;
    at('breath').className = '';
    at('breath').textContent = 'Ready';
    at('start').textContent = 'Start';
    at('hint').textContent = hint;
  };
  at('start').onclick = () => {
    if (timer) return stop('Breathe with the circle.');
    let left = 60000 / CHANGE;
    const turn = () => {
      if (left-- <= 0) return stop('Well done. How do you feel?');
      const isIn = at('breath').classList.toggle('in');
      at('breath').textContent = isIn ? 'In' : 'Out';
    };
    timer = setInterval(turn, CHANGE);
    at('start').textContent = 'Stop';
    turn();
  };
</script>
</html>`;
