import type { Account, State } from './state';

/** A file that came with a form. */
export interface SentFile {
  name: string;
  type: string;
  bytes: Buffer;
}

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
  files: Record<string, SentFile>;
  /** Keeps a file that was sent and gives the address under which it is served. */
  keep: (file: SentFile) => string;
}

/** The required parts of a request. Without them it is refused before the route runs. */
export interface Needs {
  query?: string[];
  headers?: string[];
  body?: string[];
  files?: string[];
}

interface Options extends Needs {
  /** Answered without a sign-in; such a route has no account. */
  open?: boolean;
}

export interface Route extends Options {
  method: 'GET' | 'POST';
  path: string;
  /** No feature needs the endpoint yet. */
  plain?: boolean;
  // Each route types its own body.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  run: (call: Call<any>) => unknown;
}

/** A route makes its changes before it waits for anything. */
type Run<Data, Body> = (call: Call<Body>) => Data | Reply<Data> | Promise<Data | Reply<Data>>;

const route =
  (method: Route['method']) =>
  <Data, Body = Record<string, unknown>>(path: string, run: Run<Data, Body>, more: Options = {}): Route => ({
    method,
    path,
    run,
    ...more,
  });

/**
 * `get<Data>(path, call => data, needs)`. The data goes out in the envelope of a success; an address in it that begins
 * with "/files/" becomes a whole one.
 */
export const get = route('GET');
export const post = route('POST');

/** An endpoint without a feature behind it so far: it checks what it is sent and answers with an empty success. */
export const plain = (method: Route['method'], path: string, more: Options = {}): Route => ({
  method,
  path,
  plain: true,
  run: () => null,
  ...more,
});

/** For an answer with a message: `return new Reply(data, 'Profile updated')`. */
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
    readonly status: 400 | 401 | 404 | 500,
    message: string,
    /** Takes the place of the usual {message}. */
    readonly data: unknown = { message },
  ) {
    super(message);
  }
}

const isMissing = (value: unknown) => value === undefined || value === null || value === '';

const words = { query: 'query value', headers: 'header', body: 'field', files: 'file' };

export function checkNeeds(needs: Needs, call: Call<Record<string, unknown>>) {
  for (const kind of ['query', 'headers', 'body', 'files'] as const) {
    const sent: Record<string, unknown> = call[kind];
    const missing = needs[kind]?.find((name) => isMissing(sent[name]));
    if (missing) throw new Refusal(400, `The ${words[kind]} "${missing}" is missing.`);
  }
}

/** The member whom a request names; the user when it names none. */
export function memberIn({ account, headers, query }: Call<unknown>) {
  const id = Number(headers.familymemberid || query.familyMemberId || 0);
  if (!id) return null;
  if (!account.members.some((member) => member.familyMemberId === id)) {
    throw new Refusal(400, 'This family member does not exist.');
  }
  return id;
}
