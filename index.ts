import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/shell/App';

registerRootComponent(App); // the browser shows it at once
AppRegistry.registerComponent('Tarvel', () => App); // phones ask for it by this name
