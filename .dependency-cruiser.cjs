/** Rooms from the lowest to the highest: each may import itself and what stands before it. */
const rooms = [
  'wiring',
  'i18n',
  'util',
  'platform',
  'reporting',
  'network',
  'store',
  'component',
  'screen',
  'navigation',
  'app',
];

// The spread makes one rule for each room but the last, which has nothing above it. For 'network',
// at index 5, slice(6) gives store, component, screen, navigation and app, so an import from
// src/network/ into src/store/ is an error, unless it lands on a path under src/store/core/types.
// A new room therefore needs just its place in the list. In screens-keep-apart, $1 is the folder
// that the from pattern caught, so a screen may still import from itself. With reachable, an
// import through other modules counts too.
module.exports = {
  forbidden: [
    ...rooms.slice(0, -1).map((room, index) => ({
      name: `${room}-looks-up`,
      comment: 'Imports point down the list of rooms.',
      severity: 'error',
      from: { path: `^src/${room}/` },
      // The way to the store names its state and actions; they are types only.
      to: { path: `^src/(${rooms.slice(index + 1).join('|')})/`, pathNot: '^src/store/core/types' },
    })),
    { name: 'no-cycle', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'screens-keep-apart',
      comment: 'What two screen folders need lives in src/component.',
      severity: 'error',
      from: { path: '^src/screen/([^/]+)/' },
      to: { path: '^src/screen/([^/]+)/', pathNot: '^src/screen/$1/' },
    },
    {
      name: 'app-without-service',
      comment: 'The local service is a tool, never part of the app.',
      severity: 'error',
      from: { path: '^(src|index)' },
      to: { path: '^(service|e2e|tools)/' },
    },
    {
      name: 'service-without-texts',
      comment: 'The texts know the phone, and the service runs without one: it would not start.',
      severity: 'error',
      from: { path: '^service/createService' },
      to: { path: '^src/i18n/t\\.ts$', reachable: true },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'] },
  },
};
