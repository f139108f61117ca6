/*
 * Merges the picture groups into the one table from which `Picture` draws by name.
 */
import { controlPictures } from './controlPictures';
import { documentPictures } from './documentPictures';
import { outcomePictures } from './outcomePictures';
import { paymentPictures } from './paymentPictures';
import { planPictures } from './planPictures';
import { simPictures } from './simPictures';
import { treePictures } from './treePictures';

/**
 * Names must differ across groups: on a duplicate the later spread silently replaces the earlier
 * drawing.
 */
export const drawings = {
  ...controlPictures,
  ...outcomePictures,
  ...planPictures,
  ...paymentPictures,
  ...simPictures,
  ...treePictures,
  ...documentPictures,
};

export type PictureName = keyof typeof drawings;
