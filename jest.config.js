// Libraries that ship modules in a form that Node can't load as it is.
const compiled =
  '(jest-)?react-native|@react-native(-community|-firebase)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|@react-navigation/.*|@noble/.*|@sentry/.*|standard-navigation';
const transformIgnorePatterns = [`node_modules/(?!((.pnpm/.+/node_modules/)?(${compiled})))`];

// Not Sydney: whoever mixes up the phone's time zone and the operator's must see a failure. Here no clocks change, or
// tests that count days would fail in spring and autumn.
process.env.TZ = 'Pacific/Pitcairn';

// Newer versions of Node bring a storage that outlasts a test file. Without it the app keeps its entries in memory, and
// every test file starts with none.
const globals = { sessionStorage: null };

module.exports = {
  // On a busy machine a test takes many times as long as it does alone, above all the first one, which loads the app.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'rules',
      preset: 'jest-expo/node',
      globals,
      testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.ts'],
      transformIgnorePatterns,
    },
    {
      displayName: 'screens',
      preset: 'jest-expo',
      globals,
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transformIgnorePatterns,
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      // Screens run on the browser versions of the phone's facilities, so that no vendor library is mocked.
      moduleNameMapper: { '^(\\.{1,2}/.*native/[^/]+)$': ['$1/index.web', '$1'] },
    },
  ],
};
