// The rooms of the house, lowest first. Each uses only rooms listed above it.
const rooms = [
  ['native', '^src/native/'],
  ['base', '^src/base/'],
  ['models', '^src/models/'],
  ['client', '^src/client/'],
  ['stores', '^src/stores/'],
  ['ui', '^src/ui/'],
  ['start', '^src/start/'],
  ['navigator', '^src/navigator/'],
  ['flows', '^src/flows/'],
  ['shell', '^src/shell/'],
];

// Each room but the last gets a rule, since nothing lies above the last. Because just the end is
// cut off, `i` counts the same in both lists, and `slice(i + 1)` holds the rooms above: `base` has
// 1, so it may not import `models` up to `shell`. Tests are exempt. In the rule for flows, `$1`
// repeats the folder caught in `from`: among the flows, one reaches itself and `common`.
module.exports = {
  forbidden: [
    {
      name: 'no-circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    ...rooms.slice(0, -1).map(([name, path], i) => ({
      name: `${name}-uses-only-lower-rooms`,
      severity: 'error',
      from: { path, pathNot: '\\.test\\.tsx?$' },
      to: { path: rooms.slice(i + 1).map(([, upper]) => upper) },
    })),
    {
      name: 'flows-share-only-what-is-common',
      severity: 'error',
      from: { path: '^src/flows/([^/]+)/', pathNot: '\\.test\\.tsx?$' },
      to: {
        path: '^src/flows/',
        pathNot: ['^src/flows/$1/', '^src/flows/common/'],
      },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: 'specify',
    enhancedResolveOptions: { extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'] },
  },
};
