import { createStack } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { DocumentDetailsPage } from './documents/DocumentDetailsPage';
import { foreignPassport } from './documents/foreignPassport';
import { documentPage, lastPages } from './form/documentPage';
import { withDocument } from './form/withDocument';

/** The form of a foreign passport. */
export const ForeignPassportStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withDocument(() => foreignPassport),
  screens: {
    DocumentDetailsPage: documentPage(() => DocumentDetailsPage),
    NamePage: documentPage(),
    DOBPage: documentPage(),
    ...lastPages,
  },
});
