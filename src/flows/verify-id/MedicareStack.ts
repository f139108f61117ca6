import { createStack } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { ChooseCardPage } from './documents/ChooseCardPage';
import { medicare } from './documents/medicare';
import { documentPage, lastPages } from './form/documentPage';
import { withDocument } from './form/withDocument';

/** The form of a Medicare card. */
export const MedicareStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withDocument(() => medicare),
  screens: {
    ChooseCardPage: documentPage(() => ChooseCardPage, { navbarPosition: 101 }),
    CardNumberPage: documentPage(),
    NamePage: documentPage(),
    ...lastPages,
  },
});
