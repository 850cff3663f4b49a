import { readFileSync } from 'node:fs';
import ts from 'typescript';

// The drawings are those of the app's own pictures, without their types.
const source = readFileSync(new URL('../../src/assets/drawings.ts', import.meta.url), 'utf8');
const { outputText } = ts.transpileModule(source, { compilerOptions: { target: 'es2022', module: 'esnext' } });

export const {
  blue,
  navy,
  sky,
  mist,
  white,
  green,
  yellow,
  red,
  slate,
  line,
  box,
  disc,
  put,
  shadow,
  kinds,
  badge,
  policy,
  envelope,
  tick,
  shield,
  star,
  lens,
  person,
  card,
  padlock,
  key,
  phone,
  pdf,
  folderBack,
  folderFront,
  hand,
  question,
  warning,
  cabinet,
  carBody,
  wheel,
  car,
  rupee,
} = await import(`data:text/javascript,${encodeURIComponent(outputText)}`);
