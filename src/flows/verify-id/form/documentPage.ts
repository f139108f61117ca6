import type { ComponentType } from 'react';
import { page } from '../../../navigator/navigators';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { VerifyingPage } from '../outcome/VerifyingPage';
import { FieldsPage } from './FieldsPage';
import { ReviewPage } from './ReviewPage';

const { NORMAL_FIELD, LIST } = BackgroundPositionEnum;

/** A page of a document's stack. */
export const documentPage = (load: () => ComponentType = () => FieldsPage, more?: object) =>
  page(load, { initialParams: { backgroundPosition: NORMAL_FIELD, ...more } });

/** The pages with which every document ends. */
export const lastPages = {
  ReviewPage: page(() => ReviewPage, { initialParams: { backgroundPosition: LIST } }),
  /** Counts as a step in the header. The page itself opens in the stack of the identity check. */
  VerifyingPage: page(() => VerifyingPage),
};
