/**
 * Loads the configuration anew for each case, under chosen settings and an optional page address,
 * then puts the real environment and location back.
 */
const { env } = process;
const { location } = globalThis;

afterEach(() => {
  process.env = env;
  globalThis.location = location;
});

/** All values are fixed when the module loads. */
function configWith(values: Record<string, string>, page?: string) {
  // A copy, so that the saved environment stays unchanged for restoring.
  process.env = { ...env, ...values };
  Object.assign(globalThis, { location: page && new URL(page) });
  let loaded!: typeof import('./AppConfig');
  // Gives the require a module registry of its own; otherwise a cached module would keep the
  // values of an earlier case.
  jest.isolateModules(() => {
    loaded = require('./AppConfig');
  });
  return loaded.AppConfig;
}

test.each([
  ['/api/v3/', 'http://localhost:4600/app/?screen=home', 'http://localhost:4600/api/v3/'],
  ['/api/v3/', undefined, '/api/v3/'],
  ['https://api.tarvel.example/api/v3/', 'http://localhost:4600/app/', 'https://api.tarvel.example/api/v3/'],
])('takes the address %s under the page %s', (value, page, address) => {
  expect(configWith({ EXPO_PUBLIC_BASE_URL_PRODUCTION: value }, page)).toMatchObject({
    BASE_URL_PRODUCTION: address,
    BASE_URL_MODEL: '',
    VERSION_HOST: address,
  });
});

test('makes a production build unless told otherwise', () => {
  // An empty text counts as not set.
  expect(configWith({ EXPO_PUBLIC_ENVIRONMENT: '' }).ENVIRONMENT).toBe('PRODUCTION');
  expect(configWith({ EXPO_PUBLIC_ENVIRONMENT: 'MODEL' }).ENVIRONMENT).toBe('MODEL');
});
