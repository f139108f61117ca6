/*
 * Registers the pages that install the eSIM, which share one stack so that closing it ends the
 * whole setup.
 */
import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ConnectionDuringSetup } from './esim/ConnectionDuringSetup';
import { ESIMBeforeStartPage } from './esim/ESIMBeforeStartPage';
import { ESIMConfirmationCodePage } from './esim/ESIMConfirmationCodePage';
import { ESIMProcessingPage } from './esim/ESIMProcessingPage';

/** Installs the eSIM on this phone. */
export const ESIMSetupStack = createStack({
  // The layout gets the routes of the whole stack, so ESIMProcessingPage still counts while the
  // code page lies over it.
  layout: ({ state, children }) => <ConnectionDuringSetup state={state}>{children}</ConnectionDuringSetup>,
  screenOptions: homeStackTransitionConfig,
  screens: {
    ESIMBeforeStartPage: page(() => ESIMBeforeStartPage),
    ESIMConfirmationCodePage: page(() => ESIMConfirmationCodePage),
    ESIMProcessingPage: page(() => ESIMProcessingPage),
  },
});
