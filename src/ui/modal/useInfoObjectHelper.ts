import type { AppNavigation } from '../../base/routeParams';
import type { InfoAction } from '../../models/SDKModels';
import { openLink } from './openLink';

/** What an action does; nothing for one that can't run. The records are remote, so every field may be missing. */
function runnerOf({ type, value, showCloseButton }: InfoAction, navigation?: AppNavigation | null) {
  const { title, text, items } = value ?? {};
  if (type === 'url' && title) return () => void openLink(title);
  if (type === 'legal' && title && navigation) return () => navigation.navigate('LegalPage', { key: title });
  if (type === 'list' && items?.length && navigation) {
    const config = { title: title ?? '', text: text ?? '', items, showCloseButton };
    return () => navigation.navigate('DynamicListPage', { config });
  }
}

/** Tests and runs the actions of a product's information. Without a navigation handle only links can be opened. */
export const useInfoObjectHelper = (navigation?: AppNavigation | null) => ({
  isActionSupported: (action: InfoAction) => runnerOf(action, navigation) !== undefined,
  onAction: (action: InfoAction) => runnerOf(action, navigation)?.(),
});
