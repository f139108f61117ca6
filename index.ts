import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { AppConfig } from './src/base/AppConfig';
import * as chat from './src/native/chat';
import * as network from './src/native/network';
import { removeLeftCopies } from './src/native/pdf';
import * as push from './src/native/push';
import { letSpacePress } from './src/native/spaceKey';
import { App } from './src/shell/App';
import { sendNotification } from './src/shell/pushMessages';

/** Test builds show their controls at ?gallery in the browser. Other builds don't even contain the gallery. */
function chooseRoot() {
  if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'INTEGRATION' && globalThis.location?.search === '?gallery') {
    return require('./src/shell/devtools/gallery/GalleryApp').GalleryApp;
  }
  return App;
}

push.setBackgroundHandler(async (message) => sendNotification(message, 'BACKGROUND_MESSAGE'));

registerRootComponent(chooseRoot()); // the browser shows it at once
AppRegistry.registerComponent('Tarvel', () => App); // phones ask for it by this name
letSpacePress();
removeLeftCopies();

network.configure(AppConfig.VERSION_HOST);
const { FRESHCHAT_APP_ID: appId, FRESHCHAT_APP_KEY: appKey, FRESHCHAT_DOMAIN: domain } = AppConfig;
chat.configure({ appId, appKey, domain });
