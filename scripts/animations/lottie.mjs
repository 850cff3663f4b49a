/**
 * Writes Lottie compositions from SVG drawings: each layer is a piece of SVG markup that moves as a whole.
 * Understood are path, rect, circle, ellipse and g with translate, rotate and scale; fills, strokes and opacity.
 */

const round = (value) => Math.round(value * 100) / 100;
const still = (value) => ({ a: 0, k: Array.isArray(value) ? value.map(round) : round(value) });

/** The two handles of each curve: how a move leaves its start, and how it comes to rest. */
const curves = {
  inOut: [0.45, 0, 0.25, 1],
  out: [0.15, 0.6, 0.3, 1],
  in: [0.6, 0, 0.85, 0.5],
  back: [0.3, 1.4, 0.6, 1],
  even: [0, 0, 1, 1],
  rush: [0.65, 0, 0.35, 0],
  linear: [0.2, 0.2, 0.8, 0.8],
};

/** A point beside the straight way, which makes a flight an arc. */
function bend(from, to, amount) {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [(dy / length) * amount, (-dx / length) * amount];
  return { to: [dx / 3 + nx, dy / 3 + ny].map(round), ti: [-dx / 3 + nx, -dy / 3 + ny].map(round) };
}

/** A plain value, or keyframes `[frame, value, curve, bend]`; the curve and the bend are those of the way there. */
function track(value, isPoint) {
  if (!Array.isArray(value) || !Array.isArray(value[0])) return still(value);
  const frames = value.map(([t, raw], index) => {
    const s = (Array.isArray(raw) ? raw : [raw]).map(round);
    const next = value[index + 1];
    if (!next) return { t, s };
    if (next[2] === 'hold') return { t, s, h: 1 };
    const [ox, oy, ix, iy] = curves[next[2] ?? 'inOut'];
    const arc = isPoint && next[3] ? bend(raw, next[1], next[3]) : {};
    return { t, s, o: { x: ox, y: oy }, i: { x: ix, y: iy }, ...arc };
  });
  return frames.length > 1 ? { a: 1, k: frames } : still(value[0][1]);
}

const color = (hex) => {
  const full = hex.length === 4 ? [...hex.slice(1)].map((digit) => digit + digit).join('') : hex.slice(1);
  return [0, 2, 4].map((at) => Math.round((Number.parseInt(full.slice(at, at + 2), 16) / 255) * 1000) / 1000);
};

/** An arc of an ellipse as curves, each at most a quarter turn. */
function arcCurves([x1, y1], rx, ry, turn, isLarge, isClockwise, [x2, y2]) {
  const phi = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)];
  const [dx, dy] = [(x1 - x2) / 2, (y1 - y2) / 2];
  const [px, py] = [cos * dx + sin * dy, -sin * dx + cos * dy];
  const grow = Math.sqrt(Math.max(1, (px / rx) ** 2 + (py / ry) ** 2));
  const [a, b] = [rx * grow, ry * grow];
  const part = Math.max(0, ((a * b) ** 2 - (a * py) ** 2 - (b * px) ** 2) / ((a * py) ** 2 + (b * px) ** 2));
  const factor = Math.sqrt(part) * (isLarge === isClockwise ? -1 : 1);
  const [ux, uy] = [(factor * a * py) / b, (-factor * b * px) / a];
  const [cx, cy] = [cos * ux - sin * uy + (x1 + x2) / 2, sin * ux + cos * uy + (y1 + y2) / 2];
  const start = Math.atan2((py - uy) / b, (px - ux) / a);
  let sweep = Math.atan2((-py - uy) / b, (-px - ux) / a) - start;
  if (isClockwise && sweep < 0) sweep += 2 * Math.PI;
  if (!isClockwise && sweep > 0) sweep -= 2 * Math.PI;
  const pieces = Math.ceil(Math.abs(sweep) / (Math.PI / 2) - 1e-6);
  const step = sweep / pieces;
  const reach = (4 / 3) * Math.tan(step / 4);
  const at = (x, y) => [cx + cos * a * x - sin * b * y, cy + sin * a * x + cos * b * y];
  return Array.from({ length: pieces }, (_, index) => {
    const [from, to] = [start + index * step, start + (index + 1) * step];
    return [
      at(Math.cos(from) - reach * Math.sin(from), Math.sin(from) + reach * Math.cos(from)),
      at(Math.cos(to) + reach * Math.sin(to), Math.sin(to) - reach * Math.cos(to)),
      at(Math.cos(to), Math.sin(to)),
    ];
  });
}

const argumentCount = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, A: 7, Z: 0 };

function numbersOf(text, command) {
  if (command !== 'A') return (text.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
  // The two flags of an arc may stand against the number that follows.
  const arc =
    /(-?[\d.]+)[\s,]*(-?[\d.]+)[\s,]*(-?[\d.]+)[\s,]*([01])[\s,]*([01])[\s,]*(-?(?:\d+\.?\d*|\.\d+))[\s,]*(-?(?:\d+\.?\d*|\.\d+))/g;
  return [...text.matchAll(arc)].flatMap((match) => match.slice(1).map(Number));
}

/** The outlines of a path, each with its points and their two handles. */
function outlines(d) {
  const found = [];
  let line;
  let [x, y] = [0, 0];
  let handle;
  const go = (first, second, end) => {
    line.o[line.o.length - 1] = [first[0] - x, first[1] - y];
    line.v.push(end);
    line.i.push([second[0] - end[0], second[1] - end[1]]);
    line.o.push([0, 0]);
    [x, y] = end;
  };
  for (const [, letter, text] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const command = letter.toUpperCase();
    const isRelative = letter !== command;
    const numbers = numbersOf(text, command);
    const count = argumentCount[command];
    if (command === 'Z') {
      line.c = true;
      [x, y] = line.v[0];
      continue;
    }
    for (let at = 0; at < numbers.length; at += count) {
      const [bx, by] = isRelative ? [x, y] : [0, 0];
      const point = (index) => [numbers[at + index] + bx, numbers[at + index + 1] + by];
      const isMove = command === 'M' && at === 0;
      if (isMove || line.c) {
        const start = isMove ? point(0) : [x, y];
        line = { i: [[0, 0]], o: [[0, 0]], v: [start], c: false };
        found.push(line);
        [x, y] = start;
        if (isMove) continue;
      }
      let next;
      if (command === 'H') go([x, y], [numbers[at] + bx, y], [numbers[at] + bx, y]);
      else if (command === 'V') go([x, y], [x, numbers[at] + by], [x, numbers[at] + by]);
      else if (command === 'L' || command === 'M') go([x, y], point(0), point(0));
      else if (command === 'C') {
        next = point(2);
        go(point(0), next, point(4));
      } else if (command === 'S') {
        next = point(0);
        go(handle ? [2 * x - handle[0], 2 * y - handle[1]] : [x, y], next, point(2));
      } else if (command === 'Q') {
        const [[qx, qy], end] = [point(0), point(2)];
        go(
          [x + ((qx - x) * 2) / 3, y + ((qy - y) * 2) / 3],
          [end[0] + ((qx - end[0]) * 2) / 3, end[1] + ((qy - end[1]) * 2) / 3],
          end,
        );
      } else {
        const [rx, ry, turn, large, clockwise] = numbers.slice(at, at + 5);
        for (const piece of arcCurves([x, y], rx, ry, turn, large === 1, clockwise === 1, point(5))) go(...piece);
      }
      handle = next;
    }
  }
  for (const one of found) {
    const last = one.v.length - 1;
    const isBack = one.c && last > 0 && Math.hypot(one.v[last][0] - one.v[0][0], one.v[last][1] - one.v[0][1]) < 0.01;
    if (!isBack) continue;
    // The closing point is the first one again.
    one.i[0] = one.i[last];
    for (const list of [one.v, one.i, one.o]) list.pop();
  }
  // A tenth of a unit is finer than any screen shows.
  const short = (points) => points.map((point) => point.map((value) => Math.round(value * 10) / 10));
  return found.map(({ i, o, v, c }) => ({ i: short(i), o: short(o), v: short(v), c }));
}

function shapesOf(name, attribute) {
  const number = (key, fallback = 0) => Number(attribute[key] ?? fallback);
  if (name === 'path') return outlines(attribute.d).map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
  if (name === 'rect') {
    const [width, height] = [number('width'), number('height')];
    const middle = [number('x') + width / 2, number('y') + height / 2];
    return [{ ty: 'rc', s: still([width, height]), p: still(middle), r: still(number('rx')) }];
  }
  const [rx, ry] = name === 'circle' ? [number('r'), number('r')] : [number('rx'), number('ry')];
  return [{ ty: 'el', s: still([rx * 2, ry * 2]), p: still([number('cx'), number('cy')]) }];
}

function paints(attribute, trim) {
  const opacity = Number(attribute.opacity ?? 1) * 100;
  const list = [];
  if (trim) list.push({ ty: 'tm', s: track(trim.from ?? 0), e: track(trim.to ?? 100), o: still(trim.turn ?? 0), m: 1 });
  const { stroke, fill } = attribute;
  if (stroke && stroke !== 'none') {
    const dashes = (attribute['stroke-dasharray'] ?? '').split(/[\s,]+/).filter(Boolean);
    const d = dashes.map((length, index) => ({ n: index % 2 ? 'g' : 'd', v: still(Number(length)) }));
    const line = { o: still(opacity), w: still(Number(attribute['stroke-width'] ?? 1)), lc: 2, lj: 2 };
    list.push({ ty: 'st', c: still(color(stroke)), ...line, ...(d.length ? { d } : {}) });
  }
  if (fill !== 'none') list.push({ ty: 'fl', c: { a: 0, k: color(fill ?? '#000') }, o: still(opacity), r: 1 });
  return list;
}

/** Players take what is missing for the usual value. */
function transform({ p, a, s, r, o }) {
  const isUsual = (value, usual) => value.a === 0 && [value.k].flat().every((number) => number === usual);
  return {
    p,
    ...(isUsual(a, 0) ? {} : { a }),
    ...(isUsual(s, 100) ? {} : { s }),
    ...(isUsual(r, 0) ? {} : { r }),
    ...(isUsual(o, 100) ? {} : { o }),
  };
}

/** Where a group stands: moved, then turned, then sized, as `translate rotate scale` says it. */
function place(text = '') {
  const of = (name) =>
    new RegExp(`${name}\\(([^)]*)\\)`)
      .exec(text)?.[1]
      .split(/[\s,]+/)
      .map(Number);
  const [x, y = 0] = of('translate') ?? [0];
  const [sx, sy = sx] = of('scale') ?? [1];
  const [r, cx = 0, cy = 0] = of('rotate') ?? [0];
  const [p, a, size] = [still([x + cx, y + cy]), still([cx, cy]), still([sx * 100, sy * 100])];
  // The opacity of a group is never left out: the browser's player asks for it.
  return { ty: 'tr', ...transform({ p, a, s: size, r: still(r), o: still(100) }), o: still(100) };
}

const inherited = ['fill', 'stroke', 'stroke-width', 'stroke-dasharray', 'opacity'];

/** Lottie draws the first shape on top, SVG the last. */
function draw(markup, trim) {
  const root = { items: [], style: {} };
  const open = [root];
  for (const [, isEnd, name, text, isEmpty] of markup.matchAll(/<(\/?)([a-z]+)([^>]*?)(\/?)>/g)) {
    if (isEnd) {
      const { items, transform } = open.pop();
      open.at(-1).items.unshift({ ty: 'gr', it: [...items, place(transform)] });
      continue;
    }
    const own = Object.fromEntries(
      [...text.matchAll(/([a-z-]+[0-9]?)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
    );
    const attribute = { ...open.at(-1).style, ...own };
    if (name === 'g') {
      const style = Object.fromEntries(inherited.filter((key) => key in attribute).map((key) => [key, attribute[key]]));
      open.push({ items: [], style, transform: own.transform });
      if (isEmpty) throw new Error('An empty group');
      continue;
    }
    open.at(-1).items.unshift({
      ty: 'gr',
      it: [...shapesOf(name, attribute), ...paints(attribute, trim), place(own.transform)],
    });
  }
  return root.items;
}

/**
 * One moving drawing. `at`, `scale`, `turn` and `opacity` are values or keyframes; `pivot` is the point of the drawing
 * that stands at `at`; `on` are drawings that move with it and lie over it; `trim` draws its lines on.
 */
export const layer = (art, moves = {}, on = []) => ({ art, moves, on });

/** For what SVG can't say, such as a colour that changes: Lottie shapes as they are. */
export const shapesLayer = (shapes, moves = {}) => ({ shapes, moves, on: [] });

/** A picture in a picture: what leaves its frame, or the outline `mask`, is cut off. */
export const frame = (width, height, layers, moves = {}) => ({ frame: { width, height, layers }, moves, on: [] });

/** Appears from nothing, a little too large at first, and stays. */
export const pop = (start, length = 20, size = 100) => [
  [start, [0, 0]],
  [start + length, [size, size], 'back'],
];

const isPair = (value) =>
  Array.isArray(value?.[0])
    ? value.map(([t, s, ...rest]) => [t, Array.isArray(s) ? s : [s, s], ...rest])
    : Array.isArray(value)
      ? value
      : [value, value];

function layersOf(list, { first, last }, assets) {
  const done = [];
  const add = ({ art, shapes, frame: inner, moves, on }, parent) => {
    const ind = done.length + 1;
    const ks = transform({
      o: track(moves.opacity ?? 100),
      r: track(moves.turn ?? 0),
      p: track(moves.at ?? [0, 0], true),
      a: still(moves.pivot ?? [0, 0]),
      s: track(isPair(moves.scale ?? 100)),
    });
    const times = { ip: moves.from ?? first, op: moves.until ?? last, st: 0, bm: 0 };
    const common = { ddd: 0, ind, ...(parent ? { parent } : {}), sr: 1, ks, ...times };
    if (inner) {
      const id = `frame_${assets.length}`;
      const asset = { id, layers: [] };
      assets.push(asset);
      asset.layers = layersOf(inner.layers, { first: 0, last }, assets);
      const masks = moves.mask && {
        hasMask: true,
        masksProperties: outlines(moves.mask).map((k) => ({
          inv: false,
          mode: 'a',
          pt: { a: 0, k },
          o: still(100),
          x: still(0),
        })),
      };
      done.push({ ...common, ty: 0, refId: id, w: inner.width, h: inner.height, ...masks });
    } else done.push({ ...common, ty: 4, shapes: shapes ?? draw(art, moves.trim) });
    for (const child of on) add(child, ind);
  };
  for (const one of list) add(one);
  return done.reverse();
}

/** The layers are given from the back to the front. */
export function composition({ width, height, rate = 60, first = 0, last, version = '4.8.0' }, layers) {
  const assets = [];
  const drawn = layersOf(layers, { first, last }, assets);
  return { v: version, fr: rate, ip: first, op: last, w: width, h: height, nm: '', ddd: 0, assets, layers: drawn };
}

export { color, still, track };
