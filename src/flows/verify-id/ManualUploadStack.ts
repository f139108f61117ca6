import { createStack } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { homeStackTransitionConfig } from '../../navigator/transitions';

/** Photographs a document for review by staff. */
export const ManualUploadStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ChooseDocumentTypePage: notBuilt,
    TakePhotoPage: notBuilt,
    ConfirmPhotoPage: notBuilt,
    ManualUploadVerifyingPage: notBuilt,
  },
});
