import { Actioner, keyDefs } from '../../base/Actioner';
import { wait } from '../../base/wait';
import { RemoteConfigService } from '../../client/remoteConfig';
import { FreshChatPageHistory } from '../../stores/chat/FreshChatPageHistory';
import { AppAnalyticsIntegration } from './AppAnalyticsIntegration';
import { AttributionIntegration } from './AttributionIntegration';
import { CrashReportIntegration } from './CrashReportIntegration';
import { MarketingIntegration } from './MarketingIntegration';
import { PerformanceTraceIntegration } from './PerformanceTraceIntegration';
import { ProductAnalyticsIntegration } from './ProductAnalyticsIntegration';

/** In the order in which they hear what happens. */
const integrations = [
  AppAnalyticsIntegration,
  CrashReportIntegration,
  ProductAnalyticsIntegration,
  FreshChatPageHistory,
  AttributionIntegration,
  MarketingIntegration,
  PerformanceTraceIntegration,
];

/** Starts all that forwards the app's reports to outside services. A failure doesn't hold up the others. */
export async function initIntegrations() {
  await Promise.race([RemoteConfigService.start(), wait(5000)]); // some networks swallow its requests
  await RemoteConfigService.getAll(); // values that can't be read are reported now, not when a page needs them
  for (const integration of integrations) {
    try {
      integration.start();
    } catch (error) {
      Actioner.trigger(keyDefs.ERROR, error);
    }
  }
  Actioner.trigger(keyDefs.APP_STARTED, {});
}
