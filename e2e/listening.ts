import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { brandColours } from './brandColours';

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** A label that hides its text, a control without a name or within another one, and a text that is too pale to read. */
const rules = [
  'label-content-name-mismatch',
  'aria-command-name',
  'aria-input-field-name',
  'aria-toggle-field-name',
  'button-name',
  'label',
  'link-name',
  'nested-interactive',
  'color-contrast',
];

interface Found {
  rule: string;
  text: string;
  /** Without texts that screen readers skip, such as the initials in place of a photo. */
  heard: string;
  label: string | null;
  /** Only for a pale text. */
  colours?: { fgColor: string; bgColor: string; contrastRatio: number };
  html: string;
}

/** Looks through all that the page shows. */
function inspect(values: string[]): Promise<Found[]> {
  const { axe } = window as unknown as { axe: typeof import('axe-core') };
  // The screens beneath would take most of the time.
  const heardOf = (element: HTMLElement | null | undefined) => {
    const copy = element?.cloneNode(true) as HTMLElement | undefined;
    for (const hidden of copy?.querySelectorAll('[aria-hidden="true"]') ?? []) hidden.remove();
    for (const part of copy?.querySelectorAll('*') ?? []) part.append(' ');
    return copy?.textContent ?? '';
  };
  const exclude = [...document.querySelectorAll('body *')].filter((at) => getComputedStyle(at).display === 'none');
  return axe
    .run(
      { exclude },
      {
        runOnly: { type: 'rule', values },
        resultTypes: ['violations', 'incomplete'],
        iframes: false,
        elementRef: true,
      },
    )
    .then(({ violations, incomplete }) =>
      // axe leaves open whether the label of a checkbox, a radio or a switch hides its text. `isSaid` decides it.
      [...violations, ...incomplete.filter(({ id }) => id === 'label-content-name-mismatch')].flatMap(({ id, nodes }) =>
        nodes.map(({ element, any, html }) => ({
          rule: id,
          // biome-ignore lint/performance/useDomNodeTextContent: the lines of a control stand in elements of their own
          text: element?.innerText.replace(/\s+/g, ' ').trim() ?? '',
          heard: heardOf(element),
          label: element?.getAttribute('aria-label') ?? null,
          colours: id === 'color-contrast' ? any[0]?.data : undefined,
          html: html.replace(/ class="[^"]*"/g, '').slice(0, 200),
        })),
      ),
    );
}

const letters = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase();

/** The label has every word of the text, in whatever order. */
const isSaid = ({ rule, heard, label }: Found) =>
  rule === 'label-content-name-mismatch' &&
  heard.split(/\s+/).every((word) => letters(label ?? '').includes(letters(word)));

const isBrand = ({ text, colours }: Found) =>
  colours !== undefined &&
  brandColours.some(
    ([texts, colour, ground]) =>
      texts.test(text) && colour === colours.fgColor.toUpperCase() && ground === colours.bgColor.toUpperCase(),
  );

const describe = ({ rule, text, label, colours, html }: Found) => {
  if (colours) return `pale: "${text}", ${colours.fgColor} on ${colours.bgColor} is ${colours.contrastRatio}:1`;
  if (rule === 'label-content-name-mismatch') return `the label "${label}" hides "${text}"`;
  return `${rule}: ${label ?? text} ${html}`;
};

/** The faults of the page for users who need a screen reader, or strong colours. */
export async function missedBySome(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe);
  // The layer that takes the touches of a new screen hides every text from the search for pale ones.
  await page.getByTestId('touches held').waitFor({ state: 'detached' });
  const look = async () =>
    (await page.evaluate(inspect, rules)).filter((found) => !isBrand(found) && !isSaid(found)).map(describe);
  let found = await look();
  // Texts that fade in are pale for a moment.
  for (let tries = 0; found.length > 0 && tries < 4; tries++) {
    await page.waitForTimeout(400);
    found = await look();
  }
  // When a screen closes, its focused element goes with it, and the page has the focus until the app moves it.
  const isRead = page.waitForFunction(
    () => {
      const focused = document.activeElement as HTMLElement;
      return focused !== document.body && (focused.ariaLabel || focused.title || focused.textContent?.trim());
    },
    undefined,
    { timeout: 1500 },
  );
  await isRead.catch(() => found.push('nothing is read when it opens'));
  return found;
}

/** The returned function says whether all requests of the page have ended, and no new one has begun. */
export function quietLine(page: Page) {
  let underWay = 0;
  let lastChange = 0;
  const count = (by: number) => () => {
    underWay += by;
    lastChange = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
  return () => underWay === 0 && Date.now() - lastChange > 100;
}
