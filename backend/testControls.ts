// For tests, and for trying things out: everything under /__test/.
import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { reset } from './people';
import { moveOn, pace } from './policyImports/rules';
import { issueToken } from './sessions';
import type { Store } from './state';

/** Replaces the answer to the next request of a path. With only a delay, the usual answer comes later. */
export interface Answer {
  /** A whole path, or its beginning followed by "*". */
  path: string;
  status?: number;
  /** The whole body. Without one, the envelope that fits the status. */
  body?: unknown;
  /** In milliseconds. */
  delay?: number;
  /** Cuts the connection without an answer. */
  drop?: boolean;
  /** Cuts the connection after the endpoint has done its work: the app can't know that it was done. */
  dropAfter?: boolean;
  /** For so many requests; 1 when missing. */
  times?: number;
}

export interface Logged {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** As text; a form with files is left out. */
  body: string;
  status: number;
}

const keptRequests = 2_000;

const trimmed = (path: string) => path.replace(/(.)\/+$/, '$1');
const fits = (pattern: string, path: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : trimmed(pattern) === trimmed(path);

const envelope = (status: number) =>
  status < 300
    ? { status: 1, message: 'Success', data: null }
    : { status: 0, message: `Status ${status}`, data: { message: `Status ${status}` } };

export function testControls(store: Store) {
  let answers: Answer[] = [];
  let requests: Logged[] = [];
  const usualPace = pace.stage;

  /** Stands before the endpoints. */
  const watch: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, next) => {
    const { method, path } = c.req;
    const isForm = c.req.header('content-type')?.startsWith('multipart/form-data');
    const request: Logged = {
      method,
      path,
      query: c.req.query(),
      headers: c.req.header(),
      body: isForm ? '' : await c.req.text(),
      status: 0,
    };
    requests = [...requests.slice(1 - keptRequests), request];

    const answer = answers.find((each) => fits(each.path, path));
    if (answer) {
      answer.times = (answer.times ?? 1) - 1;
      if (answer.times <= 0) answers = answers.filter((each) => each !== answer);
      if (answer.delay) await new Promise((resolve) => setTimeout(resolve, answer.delay));
      if (answer.drop) {
        c.env.incoming.socket.destroy();
        return c.body(null);
      }
      if (answer.status || answer.body !== undefined) {
        const status = answer.status ?? 200;
        request.status = status;
        return c.json(answer.body ?? envelope(status), status as 200);
      }
    }
    await next();
    request.status = c.res.status;
    if (answer?.dropAfter) c.env.incoming.socket.destroy();
  };

  const app = new Hono();
  const given = async <Body>(c: Context): Promise<Partial<Body>> => JSON.parse((await c.req.text()) || '{}');

  /** {mobileNumber}: that person's first state; without it everybody's, and nothing of the other controls stays. */
  app.post('/reset', async (c) => {
    const { mobileNumber } = await given<{ mobileNumber: string }>(c);
    reset(store.state, mobileNumber);
    if (!mobileNumber) {
      answers = [];
      requests = [];
      pace.stage = usualPace;
    }
    store.write();
    return c.json({});
  });

  /** The one-time password sent last to a mobile number or mail address. */
  app.get('/otp/:to', (c) => c.json({ code: store.state.codes[c.req.param('to')]?.code ?? null }));

  /** The emergency alerts that went out for a person. */
  app.get('/alerts/:mobileNumber', (c) => c.json(store.state.accounts[c.req.param('mobileNumber')]?.sosAlerts ?? []));

  /** The requests since the last reset, the oldest first; ?path= names those wanted, as in an answer. */
  app.get('/requests', (c) => {
    const path = c.req.query('path');
    return c.json(requests.filter((request) => !path || fits(path, request.path)));
  });

  app.post('/answer', async (c) => {
    const answer = await given<Answer>(c);
    if (!answer.path) return c.json({ message: 'Say which path.' }, 400);
    answers.push({ ...answer, path: answer.path });
    return c.json({});
  });

  /** {mobileNumber} moves the person's running imports to their next stage; {stage} sets how long one takes, in ms. */
  app.post('/import', async (c) => {
    const { mobileNumber, stage } = await given<{ mobileNumber: string; stage: number }>(c);
    if (stage !== undefined) pace.stage = stage;
    const account = store.state.accounts[mobileNumber ?? ''];
    for (const run of account?.imports ?? []) moveOn(store.state, account!, run);
    return c.json({ stages: account?.imports.map((run) => run.stage) ?? [] });
  });

  /** A sign-in that ends in so many seconds: {mobileNumber, seconds}. */
  app.post('/token', async (c) => {
    const { mobileNumber = '', seconds = 5 } = await given<{ mobileNumber: string; seconds: number }>(c);
    return c.json({ authToken: await issueToken(mobileNumber, seconds) });
  });

  return { app, watch };
}
