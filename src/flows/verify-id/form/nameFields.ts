import type { Field } from './DocumentForm';

type Names = { firstName: string; middleName: string; lastName: string };
type Texts = Pick<Field<Names>, 'label' | 'placeholder' | 'emptyMessage' | 'invalidMessage' | 'testID'>;

const isFilled = (text: string) => text !== '';

/** The three names as a document shows them. Only some documents show a middle name. */
export const nameFields = (mask: string, first: Texts, middle: Texts, last: Texts): Field<Names>[] => [
  { name: 'firstName', isOfAccount: true, mask, isGood: isFilled, ...first },
  { name: 'middleName', mask, isGood: () => true, ...middle },
  { name: 'lastName', isOfAccount: true, mask, isGood: isFilled, ...last },
];
