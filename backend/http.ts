import type { Account, State } from './state';

/** A request as the routes see it. */
export interface Call<Body> {
  /** The signed-in person and everything that is theirs; changes to it are kept when the route answers. */
  account: Account;
  state: State;
  params: Record<string, string>;
  query: Record<string, string>;
  /** By their names in lower case. */
  headers: Record<string, string>;
  /** The JSON body, or the fields of a form. */
  body: Body;
  /** Scheme and host as the caller knows them, for links that lead back here. */
  origin: string;
}

/** What a request must carry; without it, it is refused before the route runs. */
export interface Needs {
  query?: string[];
  headers?: string[];
  body?: string[];
}

export interface Route extends Needs {
  method: 'GET' | 'POST';
  path: string;
  /** Answered without a sign-in; such a route has no account. */
  open?: boolean;
  /** No feature has built it yet. */
  plain?: boolean;
  // Each route types its own body.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  run: (call: Call<any>) => unknown;
}

type Run<Data, Body> = (call: Call<Body>) => Data | Reply<Data> | Promise<Data | Reply<Data>>;

const route =
  (method: Route['method']) =>
  <Data, Body = Record<string, unknown>>(
    path: string,
    run: Run<Data, Body>,
    more: Needs & { open?: boolean } = {},
  ): Route => ({ method, path, run, ...more });

/** `get<Data>(path, call => data, needs)`: the data goes out in the envelope of a success. */
export const get = route('GET');
export const post = route('POST');

/** An endpoint without a feature behind it so far: it checks what it is sent and answers with an empty success. */
export const plain = (method: Route['method'], path: string, needs: Needs = {}): Route => ({
  method,
  path,
  plain: true,
  run: () => null,
  ...needs,
});

/** For an answer with words of its own: `return new Reply(data, 'Profile updated')`. */
export class Reply<Data> {
  constructor(
    readonly data: Data,
    readonly message = 'Success',
    /** The emergency service answers with true. */
    readonly status: 1 | true = 1,
  ) {}
}

/** Thrown to refuse a request. Whatever the route had changed by then is undone. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 500,
    message: string,
    /** Takes the place of the usual {message}. */
    readonly data: unknown = { message },
  ) {
    super(message);
  }
}

const isMissing = (value: unknown) => value === undefined || value === null || value === '';

export function checkNeeds({ query = [], headers = [], body = [] }: Needs, call: Call<Record<string, unknown>>) {
  const sent = { query: call.query, header: call.headers, field: call.body };
  for (const [kind, names] of [
    ['query', query],
    ['header', headers],
    ['field', body],
  ] as const) {
    const missing = names.find((name) => isMissing(sent[kind]?.[name]));
    if (missing) throw new Refusal(400, `The ${kind === 'query' ? 'query value' : kind} "${missing}" is missing.`);
  }
}
