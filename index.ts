import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/shell/App';

/** Test builds show their controls at ?gallery in the browser. Other builds don't even contain the gallery. */
function chooseRoot() {
  if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'INTEGRATION' && globalThis.location?.search === '?gallery') {
    return require('./src/shell/devtools/gallery/GalleryApp').GalleryApp;
  }
  return App;
}

registerRootComponent(chooseRoot()); // the browser shows it at once
AppRegistry.registerComponent('Tarvel', () => App); // phones ask for it by this name
