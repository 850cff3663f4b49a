// The bundler puts all code that two late files share into one common file. That file grows with each feature, and
// every late part, also the home, would wait for it. So this script sorts the late code again, by the parts that need
// it.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** A late module is small when all that it needs has no more letters than this. */
const SMALL = 60_000;

/** The end of a module: its number, and those of the modules that it names, with the files of the late ones. */
const END = /,(\d+),(\[[\d,nul]*\]|\{[\w":,]*"paths":\{[^{}]*\}\})\);\s*$/;
/** How a module asks for a late one. */
const LATE = /\((\w+)\[(\d+)\],\1\.paths\)/g;

function readModule(code) {
  const [end, id, names] = END.exec(code) ?? [];
  if (!end) throw new Error(`This is no module as the bundler writes them: ${code.slice(0, 200)}`);
  const { paths, ...named } = JSON.parse(names);
  // Compared by their places in the list, because a module can import another one both at once and late.
  const late = new Set([...code.matchAll(LATE)].map(([, , at]) => at));
  const needed = Object.entries(named).filter(([at, other]) => other !== null && !late.has(at));
  return {
    id: Number(id),
    start: code.slice(0, -end.length),
    named,
    late: [...late].map((at) => named[at]),
    needed: needed.map(([, other]) => other),
    paths,
  };
}

/**
 * Sorts the late code of a browser build into new files, and writes into its page which of them each late module needs.
 */
export function dealLateCode(root) {
  const page = path.join(root, 'index.html');
  const folder = path.join(root, '_expo/static/js/web');
  const html = readFileSync(page, 'utf8');
  const scripts = [...html.matchAll(/<script src="[^"]*\/([^"/]+)" defer><\/script>/g)];
  const first = scripts.at(-1)[1];
  const isRuntime = (name) => name.startsWith('__expo-metro-runtime');

  const modules = new Map();
  const firstIds = new Set();
  const names = new Map();
  let run = '';
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.js') && !isRuntime(name))) {
    const [, ...codes] = `\n${readFileSync(path.join(folder, file), 'utf8')}`.split(/\n(?=__d\()/);
    if (file === first) {
      // After its modules the first file runs the app.
      const at = codes.at(-1).indexOf('\n__r(');
      run = codes.at(-1).slice(at);
      codes[codes.length - 1] = codes.at(-1).slice(0, at);
    }
    for (const code of codes) {
      const module = readModule(code);
      modules.set(module.id, module);
      if (file === first) firstIds.add(module.id);
      for (const [id, address] of Object.entries(module.paths ?? {})) names.set(Number(id), path.parse(address).name);
    }
    rmSync(path.join(folder, file));
  }

  // The late modules in the order in which the app names them, each with all the late code that it needs.
  const needs = new Map();
  const seen = new Set();
  const follow = (id, code) => {
    if (code.has(id) || firstIds.has(id)) return;
    code.add(id);
    for (const other of modules.get(id).needed) follow(other, code);
  };
  const visit = (ids) => {
    const found = [];
    for (const id of ids) {
      if (seen.has(id)) continue;
      seen.add(id);
      for (const late of modules.get(id).late) {
        if (firstIds.has(late) || needs.has(late)) continue;
        const code = new Set();
        follow(late, code);
        needs.set(late, code);
        found.push(late);
      }
    }
    for (const late of found) visit(needs.get(late));
  };
  visit(firstIds);

  // Code that only one late module needs is in that module's file. Shared code is with the first module that needs it.
  // Small modules come first, so that they don't wait for all the code that a large one shares.
  const users = new Map();
  const isLarge = ([, code]) => [...code].reduce((sum, id) => sum + modules.get(id).start.length, 0) > SMALL;
  const ordered = [...needs].sort((one, other) => isLarge(one) - isLarge(other));
  for (const [late, code] of ordered) for (const id of code) users.set(id, [...(users.get(id) ?? []), late]);
  const nameOf = (id) => {
    const [owner, other] = users.get(id);
    const name = (names.get(owner) ?? 'part').replace(/-[0-9a-f]{32}$/, '');
    return `${name}-${owner}${other === undefined ? '' : '-shared'}`;
  };

  const write = (name, ids, more = '') => {
    const code = ids.map((id) => {
      const { start, named, late } = modules.get(id);
      const paths = Object.fromEntries(late.filter((each) => needs.has(each)).map((each) => [each, String(each)]));
      const known = late.length ? { ...named, paths } : Object.values(named);
      return `${start},${id},${JSON.stringify(known)});`;
    });
    const text = code.join('\n') + more;
    const file = `${name}-${createHash('sha256').update(text).digest('hex').slice(0, 32)}.js`;
    writeFileSync(path.join(folder, file), text);
    return file;
  };

  const groups = new Map();
  for (const id of users.keys()) groups.set(nameOf(id), [...(groups.get(nameOf(id)) ?? []), id]);
  const files = [...groups].map(([name, ids]) => `/_expo/static/js/web/${write(name, ids)}`);
  const places = new Map([...groups.keys()].map((name, at) => [name, at]));
  const filesOf = ([late, code]) => [late, [...new Set([...code].map((id) => places.get(nameOf(id))))]];
  const table = JSON.stringify({ files, needs: Object.fromEntries([...needs].map(filesOf)) });

  const app = write('index', [...firstIds], run);
  writeFileSync(
    page,
    html
      .replace(/<script src="[^"]*__common[^"]*" defer><\/script>/, '')
      .replace(first, app)
      .replace('</head>', () => `<script type="application/json" id="late-files">${table}</script></head>`),
  );
}
