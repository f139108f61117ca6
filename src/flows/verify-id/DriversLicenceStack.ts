import { createStack } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ChooseStatePage } from './documents/ChooseStatePage';
import { licence } from './documents/licence';
import { documentPage, lastPages } from './form/documentPage';
import { withDocument } from './form/withDocument';

/** The form of a driver licence. */
export const DriversLicenceStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withDocument(() => licence),
  screens: {
    ChooseStatePage: documentPage(() => ChooseStatePage),
    LicenceNumberPage: documentPage(),
    CardNumberPage: documentPage(),
    NamePage: documentPage(),
    DOBPage: documentPage(),
    ...lastPages,
  },
});
