// For unit tests: a back-end of its own for each test, in the people's first state.
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import axios, { type Method } from 'axios';
import { startBackend } from './server';

/** Any status is an answer. */
export const ask = axios.create({ validateStatus: () => true });

export interface Sent {
  body?: unknown;
  form?: FormData;
  headers?: Record<string, string>;
}

let folder: string;
let running: Awaited<ReturnType<typeof startBackend>>;

const start = async () => {
  running = await startBackend({ port: 0, dataFile: path.join(folder, 'data.json'), webRoot: folder });
};

export const backend = {
  url: () => running.url,
  /** Starts it again with its stored state. */
  restart: async () => {
    await running.close();
    await start();
  },
};

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  folder = mkdtempSync(path.join(tmpdir(), 'backend-'));
  writeFileSync(path.join(folder, 'index.html'), '<title>Vantiro</title>');
  await start();
});

afterEach(() => running.close());

export async function send(method: Method, at: string, { body, form, headers }: Sent = {}) {
  const { status, data: answer } = await ask(running.url + at, { method, data: form ?? body, headers });
  return { status, message: answer.message, data: answer.data };
}

export const control = async (name: string, body?: unknown) =>
  (await ask(`${running.url}/__test/${name}`, { method: body ? 'POST' : 'GET', data: body })).data;

/** Signs in with the code that was sent, and gives the calls of that person. */
export async function signIn(mobileNumber: string) {
  await send('POST', `/user/vantiro/sendOTP/${mobileNumber}`);
  const { code: otp } = await control(`otp/${mobileNumber}`);
  const { data } = await send('POST', '/user/vantiro/authenticateOTP', { body: { mobileNumber, otp } });
  const headers = { Authorization: `Bearer ${data.authToken}` };
  return {
    ...data,
    get: (at: string) => send('GET', at, { headers }),
    post: (at: string, sent: Sent = {}) => send('POST', at, { ...sent, headers: { ...headers, ...sent.headers } }),
  };
}
