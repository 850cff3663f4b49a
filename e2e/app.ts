import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test as base, type Page } from '@playwright/test';
import { startBackend } from '../backend/server';
import type { Answer, Logged } from '../backend/testControls';
import type { PhoneChanges } from '../src/platform/browserPhone';
import type {} from '../src/platform/script.web';
import type { RootState } from '../src/store';

export { expect } from '@playwright/test';

/** The people who can sign in. Each test finds them in their first state. */
export const people = { fresh: '9000000001', full: '9000000002', empty: '9000000003' } as const;

/** The local back-end of one worker, with its controls. */
class Backend {
  constructor(readonly url: string) {}

  private async ask<Reply>(at: string, body?: object): Promise<Reply> {
    const reply = await fetch(this.url + at, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`${at}: ${reply.status} ${await reply.text()}`);
    return reply.json();
  }

  reset = () => this.ask('/__test/reset', {});
  answer = (next: Answer) => this.ask('/__test/answer', next);
  moveImport = (mobileNumber: string) => this.ask('/__test/import', { mobileNumber });
  requests = (at = '') => this.ask<Logged[]>(`/__test/requests?path=${encodeURIComponent(at)}`);
  sentAlerts = (mobileNumber: string) => this.ask<{ to: string[]; text: string }[]>(`/__test/alerts/${mobileNumber}`);
  lastCode = async (to: string) => (await this.ask<{ code: string }>(`/__test/otp/${to}`)).code;

  /** The back-end's answer to the right one-time password. */
  async signIn(mobileNumber: string) {
    await this.ask(`/user/vantiro/sendOTP/${mobileNumber}`, {});
    const otp = await this.lastCode(mobileNumber);
    const reply = await this.ask<{ data: { authToken: string; userDetails: object } }>(
      '/user/vantiro/authenticateOTP',
      { mobileNumber, otp },
    );
    return reply.data;
  }
}

/** The app in a browser page. */
export class App {
  /** The uncaught errors of the page. */
  readonly errors: string[] = [];

  constructor(
    readonly page: Page,
    readonly backend: Backend,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.message));
  }

  /** Opens the app, as a phone that answers so, without waiting for the splash picture to go. */
  async start({ at = '/', device = {} }: { at?: string; device?: PhoneChanges } = {}) {
    await this.page.addInitScript(
      (given) => {
        // The script of the page takes this over when it loads.
        (window as { vantiro?: unknown }).vantiro = { device: given };
        // A headless browser takes no more taps after a link to a dialler or a mail program.
        HTMLAnchorElement.prototype.click = function () {
          if (!/^(tel|mailto|sms|whatsapp):/.test(this.href)) HTMLElement.prototype.click.call(this);
        };
      },
      { splash: false, ...device },
    );
    await this.page.goto(this.backend.url + at);
    await this.page.waitForFunction(() => 'store' in window.vantiro);
  }

  /** Opens the app with this person signed in, past the onboarding, on the home. */
  async startAs(mobileNumber: string, device?: PhoneChanges) {
    const { authToken, userDetails } = await this.backend.signIn(mobileNumber);
    await this.start({ device });
    const session = { authToken, userDetails, mobileNumber, phoneLoginAccess: true, nextPage: 'HomePage' };
    await this.dispatch('auth/stateChange', session);
    await this.open('Dashboard');
  }

  /** Opens any route. */
  async open(route: string, params?: object) {
    await this.page.evaluate(([name, given]) => window.vantiro.open(name, given), [route, params] as const);
  }

  /** Changes the app's store. */
  async dispatch(type: string, payload: unknown) {
    await this.page.evaluate((action) => window.vantiro.store.dispatch(action), { type, payload });
  }

  /** Presses the button of exactly this name. */
  press = (name: string) => this.page.getByRole('button', { name, exact: true }).click();
  back = () => this.page.evaluate(() => window.vantiro.back());
  state = () => this.page.evaluate(() => window.vantiro.store.getState() as RootState);
  route = () => this.page.evaluate(() => window.vantiro.route());
  events = () => this.page.evaluate(() => window.vantiro.events);
}

export const test = base.extend<{ app: App }, { backend: Backend }>({
  backend: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads from the pattern which fixtures are needed
    async ({}, use) => {
      const dataFile = path.join(mkdtempSync(path.join(tmpdir(), 'vantiro-')), 'backend.json');
      const webRoot = process.env.WEB_ROOT ?? path.resolve(__dirname, '../dist/web');
      const { url, close } = await startBackend({ port: 0, dataFile, webRoot });
      await use(new Backend(url));
      await close();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, backend }, use) => {
    await backend.reset();
    await use(new App(page, backend));
  },
});
