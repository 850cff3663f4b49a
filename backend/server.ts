import { randomUUID } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { type HttpBindings, serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { files } from './files';
import { type Call, checkNeeds, Refusal, Reply, type Route, type SentFile } from './http';
import { gateway, gatewayPath } from './payments/gateway';
import { settlePayments } from './payments/orders';
import { firstState } from './people';
import { letTimePass } from './policyImports/rules';
import { routes } from './routes';
import { readToken } from './sessions';
import { openStore, type Store } from './state';
import { testControls } from './testControls';
import { webFiles } from './webFiles';

interface Options {
  /** 0 takes any free one. */
  port: number;
  dataFile: string;
  /** The folder of the browser build, or the address of its bundler; without it, the back-end serves no app. */
  webRoot?: string;
}

// Addresses of our own files are stored without a host, because a phone has another name for this machine, and the port
// changes.
const withHost = (origin: string) => (_: string, value: unknown) =>
  typeof value === 'string' && value.startsWith('/files/') ? origin + value : value;
const withoutHost = (_: string, value: unknown) =>
  typeof value === 'string' ? value.replace(/^https?:\/\/[^/]+(?=\/files\/)/, '') : value;

type Sent = Pick<Call<Record<string, unknown>>, 'body' | 'files'>;

async function read(c: Context): Promise<Sent> {
  if (c.req.header('content-type')?.startsWith('multipart/form-data')) {
    const sent: Sent = { body: {}, files: {} };
    for (const [field, value] of Object.entries(await c.req.parseBody())) {
      if (typeof value === 'string') sent.body[field] = value;
      else if (value instanceof File) {
        sent.files[field] = { name: value.name, type: value.type, bytes: Buffer.from(await value.arrayBuffer()) };
      }
    }
    return sent;
  }
  const text = await c.req.text();
  try {
    return { body: (text && JSON.parse(text, withoutHost)) || {}, files: {} };
  } catch {
    throw new Refusal(400, 'The body is not JSON.');
  }
}

const extensions: Record<string, string> = {
  'application/pdf': 'pdf',
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
};

const keepIn = (folder: string) => (file: SentFile) => {
  const name = `${randomUUID()}.${extensions[file.type] ?? 'bin'}`;
  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, name), file.bytes);
  return `/files/uploads/${name}`;
};

const respond = (store: Store, route: Route) => async (c: Context) => {
  const mobileNumber = route.open ? undefined : await readToken(c.req.header('authorization'));
  const sent = await read(c);
  const result = await store.change(mobileNumber, () => {
    const account = store.state.accounts[mobileNumber ?? '']!;
    if (account) {
      letTimePass(store.state, account);
      settlePayments(account);
    } else if (!route.open) throw new Refusal(401, 'Please sign in again.');
    const call: Call<Record<string, unknown>> = {
      account,
      state: store.state,
      params: c.req.param(),
      query: c.req.query(),
      headers: c.req.header(),
      ...sent,
      keep: keepIn(store.uploads),
    };
    checkNeeds(route, call);
    return route.run(call);
  });
  const { status, message, data } = result instanceof Reply ? result : new Reply(result);
  const text = JSON.stringify({ status, message, data }, withHost(new URL(c.req.url).origin));
  return c.body(text, 200, { 'Content-Type': 'application/json' });
};

const allowHeaders = [
  'Authorization',
  'user-token',
  'deviceDetails',
  'Device-Type',
  'Content-Type',
  'Cache-Control',
  'policy-state',
  'familyMemberId',
  'familyMemberName',
  'vehicleType',
  'enableRefreshButton',
];

function createApp(store: Store, webRoot?: string) {
  const app = new Hono<{ Bindings: HttpBindings }>({ strict: false });
  // Pages on other ports of this machine may call it, as during development, but never a page of the internet.
  const isLocal = (origin: string) => /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);
  const mayAsk = (origin: string, c: Context) => isLocal(origin) || c.req.path.startsWith(gatewayPath);
  app.use(
    cors({ origin: (origin, c) => (mayAsk(origin, c) ? origin : null), allowHeaders, allowMethods: ['GET', 'POST'] }),
  );
  // Some GET requests delete or send, so none may be answered from a cache.
  app.use(async (c, next) => {
    c.header('Cache-Control', 'no-store');
    await next();
  });

  const controls = testControls(store);
  app.route('/__test', controls.app);
  app.route('/files', files(store));
  app.use(`${gatewayPath}*`, controls.watch);
  app.route(gatewayPath, gateway(store));
  for (const route of routes) app.on(route.method, route.path, controls.watch, respond(store, route));

  if (webRoot) {
    const web = webFiles(webRoot);
    app.get('*', async (c, next) => (await web(c)) ?? next());
  }

  app.notFound((c) => {
    const message = `There is no ${c.req.method} ${c.req.path}.`;
    return c.json({ status: 0, message, data: { message } }, 404);
  });
  app.onError((error, c) => {
    if (!(error instanceof Refusal)) console.error(error);
    const { status, message, data } =
      error instanceof Refusal ? error : new Refusal(500, 'The back-end failed; its terminal says why.');
    return c.json({ status: 0, message, data }, status);
  });
  return app;
}

export async function startBackend({ port, dataFile, webRoot }: Options) {
  const store = openStore(dataFile, firstState);
  const { fetch } = createApp(store, webRoot);
  const server = await new Promise<ReturnType<typeof serve>>((resolve, reject) => {
    const starting = serve({ fetch, port, hostname: '127.0.0.1' }, () => resolve(starting));
    starting.once('error', reject);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: async () => {
      if ('closeAllConnections' in server) server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
      store.write();
    },
  };
}
