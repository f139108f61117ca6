import { createStack } from '../navigator/navigators';
import { notBuilt } from '../navigator/notBuilt';
import { transitionConfig } from '../navigator/transitions';

/** The generic modal, and the list that it can open. */
export const DynamicModalStack = createStack({
  screenOptions: transitionConfig,
  screens: { DynamicModalPage: notBuilt, DynamicListPage: notBuilt },
});
