const alias = { '^@/(.*)$': '<rootDir>/src/$1' };

/** Plain Node for everything that draws nothing; the React Native preset only where a component is rendered. */
module.exports = {
  // Only ends what hangs: a busy machine takes its time.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'unit',
      testEnvironment: 'node',
      roots: ['<rootDir>/src', '<rootDir>/service', '<rootDir>/tools'],
      testMatch: ['**/*.test.ts'],
      // The browser's variants run in Node as they are; the phone's would need native modules.
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'web.js', 'js', 'json'],
      moduleNameMapper: {
        ...alias,
        '^react-native$': 'react-native-web',
        '^@react-native-async-storage/async-storage$':
          '@react-native-async-storage/async-storage/jest/async-storage-mock',
      },
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          {
            caller: { name: 'metro', bundler: 'metro', platform: 'web' },
            plugins: [require.resolve('./tools/jest/dynamicImport')],
          },
        ],
      },
      transformIgnorePatterns: [
        '/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|react-navigation|@react-navigation))',
      ],
      setupFiles: ['<rootDir>/tools/jest/unitSetup.js'],
    },
    {
      displayName: 'component',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      testMatch: ['**/*.test.tsx'],
      moduleNameMapper: alias,
      // Under the phone's conditions these come as modules, which Jest cannot run as they are.
      transformIgnorePatterns: [
        '/node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|react-redux|redux|immer|reselect|marked))',
      ],
      setupFiles: ['<rootDir>/tools/jest/componentSetup.js'],
    },
  ],
};
