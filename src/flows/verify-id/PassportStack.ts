import { createStack } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { passport } from './documents/passport';
import { documentPage, lastPages } from './form/documentPage';
import { withDocument } from './form/withDocument';

/** The form of an Australian passport. */
export const PassportStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withDocument(() => passport),
  screens: {
    DocumentNumberPage: documentPage(),
    NamePage: documentPage(),
    DOBPage: documentPage(),
    ...lastPages,
  },
});
