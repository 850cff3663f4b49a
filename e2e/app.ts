import { test as base, type Page } from '@playwright/test';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startBackend } from '../backend/server';

export { expect } from '@playwright/test';

/** Who can sign in; `reset` gives each their first state back. */
export const people = { fresh: '9000000001', full: '9000000002', empty: '9000000003' } as const;

/** What the local back-end is told to answer next at a path; `times` as long as it holds. */
export type Answer = { path: string; status?: number; body?: unknown; delay?: number; drop?: boolean; times?: number };

type Backend = {
  url: string;
  reset: () => Promise<void>;
  answer: (next: Answer) => Promise<void>;
  lastCode: (mobileNumber: string) => Promise<string>;
};

/** The app in a browser page, driven as its user would, with the script of the browser build at hand. */
export class App {
  constructor(
    readonly page: Page,
    readonly backend: Backend,
  ) {}

  /** Opens the app and waits until the splash is gone. */
  async start(at = '/') {
    await this.page.goto(this.backend.url + at);
    await this.page.waitForFunction(() => 'vantiro' in window);
  }

  /** Opens any route with its parameters. */
  async open(route: string, params?: object) {
    await this.page.evaluate(([name, given]) => window.vantiro.open(name as never, given as never), [route, params] as const);
  }
}

export const test = base.extend<{ app: App }, { backend: Backend }>({
  backend: [
    async ({ browserName: _ }, use) => {
      const dataFile = path.join(mkdtempSync(path.join(tmpdir(), 'vantiro-')), 'backend.json');
      const { url, close } = await startBackend({ port: 0, dataFile, webRoot: path.resolve(__dirname, '../dist/web') });
      const control = async (name: string, body?: object) => {
        const reply = await fetch(`${url}/__test/${name}`, {
          method: body ? 'POST' : 'GET',
          headers: { 'content-type': 'application/json' },
          body: body && JSON.stringify(body),
        });
        if (!reply.ok) throw new Error(`${name}: ${reply.status} ${await reply.text()}`);
        return reply.json();
      };
      await use({
        url,
        reset: () => control('reset', {}),
        answer: (next) => control('answer', next),
        lastCode: async (mobileNumber) => (await control(`otp/${mobileNumber}`)).code,
      });
      await close();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, backend }, use) => {
    await backend.reset();
    await use(new App(page, backend));
  },
});
