import type { AddressInfo } from 'node:net';
import { type HttpBindings, serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Call, checkNeeds, Refusal, Reply, type Route } from './http';
import { routes } from './routes';
import { readToken } from './sessions';
import { openStore, type State, type Store } from './state';
import { webFiles } from './webFiles';

interface Options {
  /** 0 takes any free one. */
  port: number;
  dataFile: string;
  /** The folder of the browser build. */
  webRoot: string;
}

const firstState = (): State => ({ accounts: {}, codes: {}, lastId: 1000 });

/** The query, the fields of a form and the JSON body all arrive as plain records. */
async function bodyOf(c: Context) {
  const type = c.req.header('content-type') ?? '';
  if (type.startsWith('multipart/form-data')) return c.req.parseBody();
  const text = await c.req.text();
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The body is not JSON.');
  }
}

const serveRoute = (store: Store, route: Route) => async (c: Context) => {
  const mobileNumber = route.open ? undefined : await readToken(c.req.header('authorization'));
  const account = store.state.accounts[mobileNumber ?? ''];
  if (!route.open && !account) throw new Refusal(401, 'Please sign in again.');
  const call: Call<Record<string, unknown>> = {
    account,
    state: store.state,
    params: c.req.param(),
    query: c.req.query(),
    headers: c.req.header(),
    body: await bodyOf(c),
    origin: new URL(c.req.url).origin,
  };
  checkNeeds(route, call);
  const result = await store.change(mobileNumber, () => route.run(call));
  const { data, message, status } = result instanceof Reply ? result : new Reply(result);
  return c.json({ status, message, data });
};

function createApp(store: Store, webRoot: string) {
  const app = new Hono<{ Bindings: HttpBindings }>({ strict: false });
  app.use(
    cors({
      // Another port of this machine, as while developing; never a page of the internet.
      origin: (origin) => (/^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin) ? origin : null),
      allowHeaders: [
        'Authorization',
        'user-token',
        'deviceDetails',
        'Device-Type',
        'policy-state',
        'familyMemberId',
        'familyMemberName',
        'vehicleType',
        'enableRefreshButton',
        'Content-Type',
      ],
      allowMethods: ['GET', 'POST'],
    }),
  );
  // Some GET requests delete or send, so none may be answered from a cache.
  app.use(async (c, next) => {
    c.header('Cache-Control', 'no-store');
    await next();
  });

  for (const route of routes) app.on(route.method, route.path, serveRoute(store, route));

  const files = webFiles(webRoot);
  app.get('*', async (c, next) => files(c) ?? next());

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
  const app = createApp(store, webRoot);
  const server = await new Promise<ReturnType<typeof serve>>((resolve, reject) => {
    const starting = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => resolve(starting));
    starting.once('error', reject);
  });
  process.once('exit', store.write);
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: async () => {
      process.off('exit', store.write);
      if ('closeAllConnections' in server) server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
      store.write();
    },
  };
}
