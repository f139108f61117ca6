import { Dimensions, LogBox, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppConfig, isTestBuild } from '../base/AppConfig';
import { RootContextProvider } from '../client/RootContext';
import { SDKContextProvider } from '../client/SDKContext';
import { followTimeZone } from '../models/formatters/dates';
import { onAppStateChange } from '../native/appState';
import * as errorReporter from '../native/errorReporter';
import * as remoteConfig from '../native/remoteConfig';
import { keepSplash } from '../native/splash';
import '../models/formatters/dates'; // at once, unlike named imports: dates made before keep the phone's language
import { AccountContextProvider } from '../stores/account/AccountContext';
import { ActivateContextProvider } from '../stores/activate/ActivateContext';
import { AnalyticsContextProvider } from '../stores/analytics/AnalyticsContext';
import { BuyContextProvider } from '../stores/buy/BuyContext';
import { FreshContextProvider } from '../stores/chat/FreshContext';
import { DashboardContextProvider } from '../stores/dashboard/DashboardContext';
import { GreenIdContextProvider } from '../stores/greenId/GreenIdContext';
import { OrderContextProvider } from '../stores/order/OrderContext';
import { ServiceContextProvider } from '../stores/service/ServiceContext';
import { AppWindow } from '../ui/frames/AppWindow';
import { loadAppFonts } from '../ui/theme/loadAppFonts';
import { startInsets } from '../ui/theme/startInsets';
import { RootApp } from './RootApp';
import { useIsHeadless } from './useIsHeadless';

const environment = AppConfig.ENVIRONMENT.toLowerCase();

keepSplash();
void loadAppFonts(); // the intro page needs none, and the first flow waits for them
errorReporter.start({
  address: AppConfig.SENTRY_DNS,
  environment,
  sessionTrackingInterval: 10000,
  sampleRate: isTestBuild ? 1 : 0.5,
});
errorReporter.setTag('build.type', environment);
remoteConfig.activate().catch(errorReporter.captureException);
// Not at the start, which it would delay. `async`: if it throws, the lock still hears of the return.
onAppStateChange(async (state) => void (state === 'active' && followTimeZone()));
LogBox.ignoreAllLogs(); // in development, warnings must not cover the screen

/** Outermost first. */
const providers = [
  RootContextProvider,
  SDKContextProvider,
  ServiceContextProvider,
  AccountContextProvider,
  BuyContextProvider,
  AnalyticsContextProvider,
  OrderContextProvider,
  DashboardContextProvider,
  ActivateContextProvider,
  FreshContextProvider,
  GreenIdContextProvider,
];

/** Browsers have no measures ready, and needn't wait for them: nothing covers the page. */
const browserMetrics = Platform.select({
  web: { insets: { top: 0, right: 0, bottom: 0, left: 0 }, frame: { x: 0, y: 0, ...Dimensions.get('window') } },
});

/** Imports are loaded at their first use, so `AppDimensions` loads with what is drawn here, and finds the insets. */
function Content() {
  Object.assign(startInsets, useSafeAreaInsets());
  let tree = <RootApp />;
  for (const Provider of [...providers].reverse()) tree = <Provider>{tree}</Provider>;
  return <AppWindow>{tree}</AppWindow>;
}

export function App() {
  const isHeadless = useIsHeadless();
  if (isHeadless) return null;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? browserMetrics}>
      <Content />
    </SafeAreaProvider>
  );
}
