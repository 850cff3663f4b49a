import { readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Context } from 'hono';
import { getMimeType } from 'hono/utils/mime';

const compressible = /^(text|font)\/|^image\/svg|^application\/(json|javascript)/;

const ofBundler = /^\/(index\.ts\.bundle|src\/|node_modules\/|assets|_expo|__|symbolicate|hot|message|favicon)/;

/** Passes on the build of `npm run dev`, so that the app and the back-end share one address. */
function fromBundler(address: string) {
  return async (c: Context) => {
    const isPage = c.req.path === '/' || c.req.header('accept')?.includes('text/html');
    if (!isPage && !ofBundler.test(c.req.path)) return undefined;
    const { pathname, search } = new URL(c.req.url);
    const reply = await fetch(address + (isPage ? '/' : pathname) + search);
    const type = { 'Content-Type': reply.headers.get('content-type') ?? 'text/plain' };
    if (isPage) {
      // Built as for users, because the development tools would reload the page if the bundler isn't at its address. In
      // one file, because the bundler would build each late file at its first request, with all the code that it
      // shares.
      const page = (await reply.text()).replace('dev=true', 'dev=false').replace('lazy=true', 'lazy=false');
      return c.body(page, reply.status as 200, type);
    }
    return c.body(new Uint8Array(await reply.arrayBuffer()), reply.status as 200, type);
  };
}

/** Serves the browser build, from its folder or from the bundler; the address of any page gives the app itself. */
export function webFiles(webRoot: string) {
  if (/^https?:/.test(webRoot)) return fromBundler(webRoot.replace(/\/$/, ''));
  const root = path.resolve(webRoot);
  const held = new Map<string, { changed: number; body: Buffer; packed?: Buffer; type: string }>();

  /** Each file is read and compressed once. */
  const load = (address: string) => {
    try {
      const file = path.join(root, decodeURIComponent(address));
      if (!file.startsWith(root + path.sep)) return undefined;
      const stats = statSync(file);
      if (!stats.isFile()) return undefined;
      const known = held.get(file);
      if (known?.changed === stats.mtimeMs) return known;
      const body = readFileSync(file);
      const type = getMimeType(file) ?? 'application/octet-stream';
      const packed = compressible.test(type) ? gzipSync(body) : undefined;
      const fresh = { changed: stats.mtimeMs, body, packed, type };
      held.set(file, fresh);
      return fresh;
    } catch {
      // The file is missing, or its address can't be decoded.
      return undefined;
    }
  };

  return (c: Context) => {
    const isPage = c.req.path === '/' || c.req.header('accept')?.includes('text/html');
    const file = load(c.req.path) ?? (isPage ? load('/index.html') : undefined);
    if (!file) return undefined;

    // These names hold a hash of the content.
    const lasting = /^\/(_expo\/static|assets)\//.test(c.req.path);
    c.header('Cache-Control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
    c.header('Content-Type', file.type);
    c.header('Vary', 'Accept-Encoding');
    const packed = c.req.header('accept-encoding')?.includes('gzip') ? file.packed : undefined;
    if (packed) c.header('Content-Encoding', 'gzip');
    return c.body(new Uint8Array(packed ?? file.body));
  };
}
