/** Imports point downwards: app → navigation → screens → features → components → core. */
const layers = ['core', 'components', 'features', 'screens', 'navigation', 'app'];

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      // A type that refers back costs nothing at run time.
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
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
      // The index would bring every illustration along.
      name: 'drawings-one-by-one',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/screens/KitPage/' },
      to: { path: '^src/components/icons/index' },
    },
    {
      name: 'no-sandbox-in-the-app',
      severity: 'error',
      from: { path: '^(src|auction-app-module)/' },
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
