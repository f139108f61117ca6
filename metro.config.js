const { getDefaultConfig } = require('expo/metro-config');
const { arrangeScripts } = require('./scripts/arrangeScripts');
const { forwardTo } = require('./scripts/forward');

const config = getDefaultConfig(__dirname);

// A page's code runs when the page is first opened, not when the app starts. `AppDimensions` relies on it, too (see
// App.tsx).
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Libraries load these at the start in browsers, and with them much else. The app uses no lists that are animated as a
// whole, and phones do without the other one, too.
const needless = /react-native-web.*Animated(Flat|Section)List|@react-navigation.stack.*InteractionManager/;
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return platform === 'web' && needless.test(found.filePath) ? { type: 'empty' } : found;
};

config.serializer.customSerializer = arrangeScripts(config.serializer.customSerializer);

// Metro keeps transformed files, and with them the old settings of the build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

if (process.env.SANDBOX_PORT) config.server.enhanceMiddleware = forwardTo(process.env.SANDBOX_PORT);

module.exports = config;
