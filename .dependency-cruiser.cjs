const { existsSync, readdirSync, readFileSync } = require('fs');

/** Imports point downwards: app → navigation → screens → features → components → core. */
const layers = ['core', 'components', 'features', 'screens', 'navigation', 'app'];

/**
 * What a feature's index hands out is imported through it. An index is loaded whole, and often at every start: what only
 * some pages draw is not in it, and is imported from its own file.
 */
const byTheirIndex = readdirSync('src/features')
  .filter(feature => existsSync(`src/features/${feature}/index.ts`))
  .map(feature => {
    const index = readFileSync(`src/features/${feature}/index.ts`, 'utf8');
    const modules = Array.from(index.matchAll(/from '\.\/(.+)'/g), ([, module]) => module);
    return {
      name: `${feature}-by-its-index`,
      severity: 'error',
      from: { path: '^src/', pathNot: `^src/features/${feature}/` },
      to: { path: `^src/features/${feature}/(${modules.join('|')})(/index)?\\.tsx?$` },
    };
  });

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      // A type that refers back costs nothing at run time.
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'no-circles-in-the-sandbox',
      severity: 'error',
      from: { path: '^sandbox/' },
      to: { circular: true },
    },
    ...layers.slice(0, -1).map((layer, index) => ({
      name: `${layer}-looks-down`,
      severity: 'error',
      from: { path: `^src/${layer}/` },
      to: { path: `^src/(${layers.slice(index + 1).join('|')})/` },
    })),
    {
      name: 'auction-module-stands-alone',
      severity: 'error',
      from: { path: '^auction-app-module/' },
      to: { path: '^src/' },
    },
    {
      name: 'auction-module-by-its-index',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^auction-app-module/', pathNot: '^auction-app-module/src/index\\.ts$' },
    },
    {
      name: 'platform-lies-below-both',
      severity: 'error',
      from: { path: '^platform/' },
      to: { path: '^(src|auction-app-module)/' },
    },
    {
      name: 'families-stand-apart',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'families-by-their-index',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/screens/' },
      to: { path: '^src/screens/', pathNot: '^src/screens/[^/]+/index\\.tsx?$' },
    },
    ...byTheirIndex,
    {
      // The index would bring every illustration along.
      name: 'drawings-one-by-one',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/screens/KitPage/' },
      to: { path: '^src/components/icons/index' },
    },
    {
      // `npm run fonts` cuts them; imported whole, they weigh three megabytes.
      name: 'only-the-cut-fonts',
      severity: 'error',
      from: {},
      to: { path: '@expo/vector-icons|@expo-google-fonts/inter' },
    },
    {
      name: 'no-sandbox-in-the-app',
      severity: 'error',
      from: { path: '^(src|auction-app-module|platform)/' },
      to: { path: '^(sandbox|e2e|bench|scripts)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'] },
  },
};
