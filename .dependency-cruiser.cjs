// Which way imports may go. `npm test -- lint` holds it.
const rooms = ['common', 'platform', 'theme', 'navigation', 'api', 'store', 'ui', 'forms', 'features', 'app'];
/**
 * Severity `error` makes dependency-cruiser end with a failing exit code, where a warning would
 * only be printed.
 */
const rule = (name, from, to) => ({ name, severity: 'error', from, to });
/**
 * Matches names such as `rules.test.ts` and `testBackend.ts`. The second form needs a capital
 * after `test`, so `testimonials.ts` would stay under the rules.
 */
const tests = '[.]test[.]tsx?$|/test[A-Z][^/]*[.]tsx?$';

// The order of `rooms` is the layering: `theme` may import from `common` and `platform`, but not
// from `navigation` onwards. `app` gets no rule because nothing stands above it.
module.exports = {
  forbidden: [
    ...rooms
      .slice(0, -1)
      .map((room, at) =>
        rule(
          `${room} looks up`,
          { path: `^src/${room}/`, pathNot: tests },
          { path: `^src/(${rooms.slice(at + 1).join('|')})/` },
        ),
      ),
    rule(
      'past the index',
      { path: '^src/features/([^/]+)/' },
      { path: '^src/features/', pathNot: '^src/features/($1/|[^/]+/index[.]ts$)' },
    ),
    rule('a circle', {}, { circular: true }),
    rule(
      'code of the app in the back-end',
      { path: '^backend/', pathNot: tests },
      { path: '^src/', pathNot: '^src/(assets|common)/', dependencyTypesNot: ['type-only'] },
    ),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.web.ts', '.web.tsx'] },
  },
};
