import { createStack } from '../../shell/navigator/navigators';
import { notBuilt } from '../../shell/navigator/notBuilt';
import { homeStackTransitionConfig } from '../../shell/navigator/transitions';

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
