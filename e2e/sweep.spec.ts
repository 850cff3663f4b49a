import type { Answer } from '../backend/testControls';
import { expect, people, test } from './app';
import { missedBySome, quietLine } from './listening';
import { places, toMend } from './routes';

const always = { path: '*', times: 1_000_000 };
const answers: Record<string, Answer | undefined> = {
  'as usual': undefined,
  'with 500': { ...always, status: 500 },
  'with data null': { ...always, body: { status: 1, message: 'Success', data: null } },
  'not at all': { ...always, drop: true },
};

// To look at some screens alone: SCREEN='ChallanHome|Pan' npm test -- browser sweep
const asked = process.env.SCREEN && new RegExp(`(^|/)(${process.env.SCREEN})$`);
const chosen = places.filter(({ name }) => !asked || asked.test(name));

// A few screens in one page, so that the pages share the work of opening the app.
const batches = Array.from({ length: Math.ceil(chosen.length / 16) }, (_, at) => chosen.slice(at * 16, at * 16 + 16));

for (const [how, answer] of Object.entries(answers)) {
  for (const [at, batch] of batches.entries()) {
    test(`every screen stands when the back-end answers ${how}, ${at + 1}`, async ({ app, backend }) => {
      const isQuiet = quietLine(app.page);
      const missed: string[] = [];
      await app.startAs(people.full);
      if (answer) await backend.answer(answer);
      for (const { name, route, params } of batch) {
        await test.step(name, async () => {
          await app.open(route, params);
          // Without its data a screen may lead to another one of its navigator.
          await expect.poll(app.route).toMatch(new RegExp(`^${answer ? route : name}(/|$)`));
          const exits = app.page.getByRole('button').or(app.page.getByRole('link')).or(app.page.getByRole('tab'));
          await expect(exits.filter({ visible: true }).first(), `${name} shows a way on`).toBeVisible();
          expect(app.errors, name).toEqual([]);
          if (answer || (!asked && toMend.includes(name))) return;
          await expect.poll(isQuiet, { intervals: [50] }).toBe(true);
          missed.push(...(await missedBySome(app.page)).map((what) => `${name}: ${what}`));
        });
      }
      expect(missed, 'what somebody who listens, or sees less, would miss').toEqual([]);
    });
  }
}
