import js from '@eslint/js';
import reactHooks from 'eslint-plugin-react-hooks';
import importSort from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';

const SWALLOWED_TAP =
  'Take it from @sellvane/platform/lists: on phones this one swallows the first tap beside an open keyboard.';

const UNSOUND = [
  {
    selector: "MemberExpression[object.name='Platform'][property.name='OS']",
    message:
      'Read `deviceOS` of @sellvane/platform/device: the phone preview behaves as a phone in a browser.',
  },
  {
    selector:
      "JSXOpeningElement[name.object.name='Animated'][name.property.name=/ScrollView|List/]:not(:has(> JSXAttribute[name.name='keyboardShouldPersistTaps']))",
    message: 'Give it keyboardShouldPersistTaps="handled", which our own scrollers have by themselves.',
  },
  {
    selector: "Literal[value='capitalize']",
    message: 'iPhones write "Bmw" then: use capitalizeWords of @sellvane/platform/capitalizeWords.',
  },
];

/** Names that the kit or the toolkit take beside the one that the dealer side writes. */
const SECOND_NAMES = [
  ['space', 'gap'],
  ['disabled', 'isDisabled'],
].map(([other, name]) => ({
  selector: `JSXAttribute[name.name='${other}']`,
  message: `Write ${name}: every property has one name here.`,
}));
const SECOND_ROLE = {
  selector:
    ":matches(JSXAttribute[name.name='accessibilityRole'][value.value!='adjustable'], Property[key.name='accessibilityRole'][value.value!='adjustable'])",
  message:
    'Write role. Only sliders need accessibilityRole="adjustable": iPhones do not know them by their role.',
};

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.cache', '.expo'] },
  {
    files: ['**/*.{ts,tsx}'],
    extends: [
      js.configs.recommended,
      tseslint.configs.recommended,
      reactHooks.configs.flat['recommended-latest'],
    ],
    languageOptions: { parserOptions: { projectService: true } },
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    plugins: { 'import-sort': importSort },
    rules: {
      // Packages, then the dealer side, then what lies near; `npx eslint . --fix` sorts them.
      'import-sort/imports': ['error', { groups: [['^\\u0000', '^@?\\w', '^#', '^\\.']] }],
      // What the compiler does not understand yet, it leaves out: such a component would be drawn more often than it need be.
      'react-hooks/todo': 'error',
      'react-hooks/rule-suppression': 'error',
      '@typescript-eslint/no-floating-promises': [
        'error',
        {
          allowForKnownSafeCalls: [
            { from: 'package', package: 'node:test', name: ['test', 'describe', 'it'] },
          ],
        },
      ],
      // The compiler checks these, and knows that "_" marks what is left out on purpose.
      '@typescript-eslint/no-unused-vars': 'off',
      // Pictures, fonts and the vendors' native kits come in by `require`.
      '@typescript-eslint/no-require-imports': 'off',
      // Each slice adds its key to an empty interface.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      'no-restricted-syntax': ['error', ...UNSOUND],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['ScrollView', 'FlatList', 'SectionList', 'VirtualizedList'],
              allowTypeImports: true,
              message: SWALLOWED_TAP,
            },
            {
              name: '@shopify/flash-list',
              importNames: ['FlashList'],
              allowTypeImports: true,
              message: SWALLOWED_TAP,
            },
          ],
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': ['error', { allow: ['info', 'warn'] }],
    },
  },
  {
    files: ['src/**'],
    rules: { 'no-restricted-syntax': ['error', ...UNSOUND, SECOND_ROLE, ...SECOND_NAMES] },
  },
  {
    files: ['src/components/kit/**'],
    rules: { 'no-restricted-syntax': ['error', ...UNSOUND, SECOND_ROLE] },
  },
  {
    files: ['platform/device.ts'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  {
    files: ['platform/lists/scrollers.ts', 'platform/lists/FlashList.ts', 'bench/**'],
    rules: { '@typescript-eslint/no-restricted-imports': 'off' },
  },
  {
    // What measures is left as it is.
    files: ['bench/**'],
    rules: { 'import-sort/imports': 'off' },
  },
  {
    files: ['sandbox/**', 'scripts/**', 'bench/**', 'e2e/**'],
    rules: { 'no-console': 'off', 'react-hooks/rules-of-hooks': 'off', 'react-hooks/immutability': 'off' },
  },
);
