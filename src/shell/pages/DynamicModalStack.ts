import { createStack, page } from '../../navigator/navigators';
import { transitionConfig } from '../../navigator/transitions';
import { DynamicListPage } from './DynamicListPage';
import { DynamicModalPage } from './DynamicModalPage';

/** The generic modal, and the list that it can open. */
export const DynamicModalStack = createStack({
  screenOptions: transitionConfig,
  screens: { DynamicModalPage: page(() => DynamicModalPage), DynamicListPage: page(() => DynamicListPage) },
});
