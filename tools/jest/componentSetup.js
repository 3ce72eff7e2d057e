jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Its native half exists only on a phone.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
