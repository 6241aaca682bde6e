import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.cache', '.expo'] },
  {
    files: ['**/*.{ts,tsx}'],
    extends: [tseslint.configs.base, reactHooks.configs.flat['recommended-latest']],
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    rules: {
      // What the compiler does not understand yet, it leaves out: such a component would be drawn more often than it need be.
      'react-hooks/todo': 'error',
      'react-hooks/rule-suppression': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      '@typescript-eslint/no-unused-expressions': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: "MemberExpression[object.name='Platform'][property.name='OS']",
          message: 'Read `deviceOS` of #/core/device: the phone preview behaves as a phone in a browser.',
        },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': ['error', { allow: ['info', 'warn'] }],
    },
  },
  {
    files: ['src/core/device.ts', 'auction-app-module/src/Config/**'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  {
    files: ['sandbox/**', 'scripts/**', 'bench/**', 'e2e/**'],
    rules: { 'no-console': 'off', 'react-hooks/rules-of-hooks': 'off', 'react-hooks/immutability': 'off' },
  },
);
