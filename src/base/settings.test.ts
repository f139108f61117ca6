/**
 * Loads the settings module anew for each case, because it reads the environment and the page's
 * address only once, while it loads. `settingsWith` puts both in place, loads a fresh copy and
 * returns its settings. The originals are kept here and put back after each test, so that no case
 * sees the values of another.
 */
const { env } = process;
const { location } = globalThis;

afterEach(() => {
  process.env = env;
  globalThis.location = location;
});

/** The settings are fixed when the module loads. */
function settingsWith(values: Record<string, string>, page?: string) {
  // A copy takes the place of the environment, so the original object stays unchanged and can be
  // restored by reference.
  process.env = { ...env, ...values };
  // Without a page the location becomes undefined, as `address` allows for; the origin is then the
  // empty string.
  Object.assign(globalThis, { location: page && new URL(page) });
  let loaded!: typeof import('./settings');
  // Gives the module a registry of its own; otherwise `require` would return the copy from an
  // earlier case with its old values.
  jest.isolateModules(() => {
    loaded = require('./settings');
  });
  return loaded.settings;
}

// Only the origin of the page goes in front: `/app/` and the query are dropped. Without a page the
// path stays as it is, and a full address is taken over unchanged.
test.each([
  ['/api/v3/', 'http://localhost:4600/app/?screen=home', 'http://localhost:4600/api/v3/'],
  ['/api/v3/', undefined, '/api/v3/'],
  ['https://api.tarvel.example/api/v3/', 'http://localhost:4600/app/', 'https://api.tarvel.example/api/v3/'],
])('takes the address %s under the page %s', (value, page, address) => {
  // The version host isn't given, so it falls back to the production address. This and the empty
  // `MODEL` hold only while the surrounding environment doesn't set those variables.
  expect(settingsWith({ EXPO_PUBLIC_BASE_URL_PRODUCTION: value }, page)).toMatchObject({
    baseURL: { PRODUCTION: address, MODEL: '' },
    versionHost: address,
  });
});

test('makes a production build unless told otherwise', () => {
  // A variable that is set but empty has to count as missing too, which is why the settings use
  // `||` here and not `??`.
  expect(settingsWith({ EXPO_PUBLIC_ENVIRONMENT: '' }).environment).toBe('PRODUCTION');
  expect(settingsWith({ EXPO_PUBLIC_ENVIRONMENT: 'MODEL' }).environment).toBe('MODEL');
});
