/*
 * Adds the shell's pages to the app's table of route parameters, for the type checker only;
 * nothing of it is left at run time.
 */
import type { SIMTypeEnum } from '../base/AppEnums';
import type { RichText } from '../models/content/pageItems';
import type { DynamicModalConfig } from '../ui/modal/DynamicModalConfig';

/**
 * This merges with the interface of the same name in that module. It extends the module only
 * because this file has imports of its own.
 */
declare module '../base/routeParams' {
  /** What the shell's own pages take when they are opened. */
  interface OwnRouteParams {
    IntroPage: undefined;
    HomeModalStack: undefined;
    DynamicModalPage: { config: DynamicModalConfig; hideDismiss?: boolean };
    DynamicListPage: { config: { title: string; text: string; items: string[]; showCloseButton?: boolean } };
    LegalPage: { key: string };
    SIMInfoPage: { type: SIMTypeEnum };
    ArticlePage: { imageURL?: string; content?: RichText };
    DynamicWebViewPage: { url: string; initialTitle?: string };
  }
}
