/*
 * Sets the lint rules for the whole repository as one list of entries. The broad TypeScript rules
 * come first and the exceptions for certain folders last, because the last entry that matches a
 * file decides a rule.
 */
import reactHooks from 'eslint-plugin-react-hooks';
import importSort from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';
import houseRules from './tools/lint/houseRules.mjs';

/**
 * Bans just these names; other imports from react-native, such as `View`, pass.
 */
const kitOnly = {
  name: 'react-native',
  importNames: [
    'Text',
    'TextInput',
    'FlatList',
    'SectionList',
    'Button',
    'Alert',
    'Linking',
    'BackHandler',
    'Share',
  ],
  message:
    'Use the kit (src/component/ui) or src/platform: only those carry our defaults and work in the browser.',
};

/**
 * Gives one entry per name, so a forbidden import is reported by itself with this message.
 */
const ownNavigation = ['useNavigation', 'CommonActions', 'StackActions', 'TabActions'].map(importName => ({
  name: '@react-navigation/native',
  importNames: [importName],
  message:
    'The library opens and leaves screens by other rules. Use src/wiring/navigateUtil or our useNavigation.',
}));

/**
 * `ignores` has to stand alone in its object: beside other keys it would limit that entry only.
 * Where `no-restricted-imports` is turned off further down, the kit ban and the navigation ban
 * both go, since they share one rule.
 */
export default tseslint.config(
  {
    ignores: [
      'node_modules',
      'dist',
      '.expo',
      'android',
      'ios',
      'test-results',
      'playwright-report',
      'src/component/map/builtPage.js',
    ],
  },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks, 'import-sort': importSort, house: houseRules },
    rules: {
      // Packages, other rooms, the own folder.
      'import-sort/imports': ['error', { groups: [['^\\u0000', '^@?\\w', '^@/', '^\\.\\.', '^\\.']] }],
      'house/imports': 'error',
      'house/tests': 'error',
      'house/types': ['error', 'type'],
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/ban-ts-comment': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      'no-console': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-restricted-imports': ['error', { paths: [kitOnly, ...ownNavigation] }],
    },
  },
  {
    files: ['src/component/ui/**', 'src/platform/**', 'src/navigation/**'],
    rules: { 'no-restricted-imports': 'off' },
  },
  { files: ['service/**', 'tools/**', 'e2e/**'], rules: { 'no-console': 'off' } },
  {
    files: ['**/*.{js,cjs,mjs}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
