import { page } from '../navigator/navigators';
import { DebugPage } from './devtools/DebugPage';
import { DeviceInfoPage } from './devtools/DeviceInfoPage';
import { ArticlePage } from './pages/ArticlePage';
import { BraintreePage } from './pages/BraintreePage';
import { DynamicListPage } from './pages/DynamicListPage';
import { DynamicModalStack } from './pages/DynamicModalStack';
import { DynamicWebViewPage } from './pages/DynamicWebViewPage';
import { ErrorModalPage } from './pages/ErrorModalPage';
import { ESIMInfoPage } from './pages/ESIMInfoPage';
import { FAQPage } from './pages/FAQPage';
import { LegalPage } from './pages/LegalPage';
import { LoadingModal } from './pages/LoadingModal';
import { NoNetworkModalPage } from './pages/NoNetworkModalPage';
import { SIMInfoPage } from './pages/SIMInfoPage';

/** Where the shell's own pages lie. */
export const shellRoutes = {
  /** Over everything. */
  overAll: {
    // Generic
    DynamicModalStack,
    DynamicListPage: page(() => DynamicListPage),
    // Status
    ErrorModalPage: page(() => ErrorModalPage),
    NoNetworkModalPage: page(() => NoNetworkModalPage),
    LoadingModal: page(() => LoadingModal),
    // Information
    LegalPage: page(() => LegalPage),
    SIMInfoPage: page(() => SIMInfoPage),
    ESIMInfoPage: page(() => ESIMInfoPage),
    ArticlePage: page(() => ArticlePage),
    FAQPage: page(() => FAQPage),
    DynamicWebViewPage: page(() => DynamicWebViewPage),
    BraintreePage: page(() => BraintreePage),
    // Developer tools
    DebugPage: page(() => DebugPage),
    DeviceInfoPage: page(() => DeviceInfoPage),
  },
};
