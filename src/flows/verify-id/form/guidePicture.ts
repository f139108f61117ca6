import { drawings, type PictureName } from '../../../ui/pictures/drawings';

/** Where to look on the document. A form that a logout has emptied under its page belongs to none. */
export const guidePicture = (name: string) => (name in drawings ? (name as PictureName) : undefined);
