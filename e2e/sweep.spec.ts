import type { Answer } from '../backend/testControls';
import { type App, expect, people, test } from './app';
import { leaveGaps, swapTypes } from './gaps';
import { missedBySome, quietLine } from './listening';
import { elsewhere, leadsOn, places } from './routes';

const always = (answer: Omit<Answer, 'path'>) => (app: App) =>
  app.backend.answer({ path: '*', times: 1_000_000, ...answer });

/** How the back-end answers, and whether there is data then. */
const lines: Record<string, { hasData: boolean; begin?: (app: App) => Promise<unknown> }> = {
  'as usual': { hasData: true },
  'with a record full of nulls in each list': { hasData: true, begin: leaveGaps },
  'with numbers as texts and digits as numbers': { hasData: true, begin: swapTypes },
  'with 500': { hasData: false, begin: always({ status: 500 }) },
  'with data null': { hasData: false, begin: always({ body: { status: 1, message: 'Success', data: null } }) },
  'not at all': { hasData: false, begin: always({ drop: true }) },
};

// To look at some screens alone: SCREEN='ChallanHome|Pan' npm test -- browser sweep
const asked = process.env.SCREEN && new RegExp(`(^|/)(${process.env.SCREEN})$`);
const chosen = places.filter(({ name }) => !asked || asked.test(name));
if (!chosen.length) throw new Error(`No screen is called ${process.env.SCREEN}.`);

// A few screens in one page, so that the pages share the work of opening the app.
const batches = Array.from({ length: Math.ceil(chosen.length / 16) }, (_, at) => chosen.slice(at * 16, at * 16 + 16));

const rounds = [
  ...Object.entries(lines).flatMap(([how, line]) =>
    batches.map((batch, at) => ({ title: `${how}, ${at + 1}`, who: people.full as string, batch, ...line })),
  ),
  ...Object.entries(elsewhere).map(([who, names]) => ({
    title: `as usual, for ${who}`,
    who,
    batch: chosen.filter(({ name }) => names.includes(name)),
    hasData: true,
    begin: undefined,
  })),
];

for (const { title, who, batch, hasData, begin } of rounds) {
  test(`every screen stands when the back-end answers ${title}`, async ({ app }) => {
    const { page } = app;
    const isQuiet = quietLine(page);
    // A crash within a screen is caught there, and appears only on the console.
    page.on('console', (message) => /[a-z]Error: /.test(message.text()) && app.errors.push(message.text()));
    const missed: string[] = [];
    if (hasData) await begin?.(app);
    await app.startAs(who);
    if (!hasData) await begin?.(app);
    for (const { name, route, params } of batch) {
      await test.step(name, async () => {
        await app.open(route, params);
        // So may any screen without its data.
        const isPassage = begin || leadsOn.includes(name);
        await expect.poll(app.route).toMatch(new RegExp(`^${isPassage ? route : name}(/|$)`));
        const exits = page.getByRole('button').or(page.getByRole('link')).or(page.getByRole('tab'));
        await expect(exits.filter({ visible: true }).first(), `${name} shows a way on`).toBeVisible();
        if (hasData) await expect.poll(isQuiet, { intervals: [50] }).toBe(true);
        expect(app.errors, name).toEqual([]);
        if (!begin) missed.push(...(await missedBySome(page)).map((what) => `${name}: ${what}`));
      });
    }
    expect(missed, 'faults for users who need a screen reader, or strong colours').toEqual([]);
  });
}
