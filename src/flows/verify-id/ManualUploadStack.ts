/*
 * Sets out the screens for photographing a document: choosing its type, taking the picture,
 * confirming it and waiting for the verification. Each page is given as a function, so its
 * component is read only when that function is called.
 */
import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { BackgroundPositionEnum } from '../../ui/background/positions';
import { ChooseDocumentTypePage } from './photo/ChooseDocumentTypePage';
import { ConfirmPhotoPage } from './photo/ConfirmPhotoPage';
import { ManualUploadVerifyingPage } from './photo/ManualUploadVerifyingPage';
import { TakePhotoPage } from './photo/TakePhotoPage';

/**
 * One object for the type choice and the confirmation, so both start with the same background
 * position. The other two screens get no initial params here.
 */
const initialParams = { backgroundPosition: BackgroundPositionEnum.NORMAL_FIELD };

/** Photographs a document for review by staff. */
export const ManualUploadStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    ChooseDocumentTypePage: page(() => ChooseDocumentTypePage, { initialParams }),
    TakePhotoPage: page(() => TakePhotoPage),
    ConfirmPhotoPage: page(() => ConfirmPhotoPage, { initialParams }),
    ManualUploadVerifyingPage: page(() => ManualUploadVerifyingPage),
  },
});
