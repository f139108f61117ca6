/*
 * Builds the date of birth field of a document from its texts, with the date check built in.
 */
import { birthLimits } from '../../../ui/fields/birthLimits';
import { checkDate } from '../../../ui/fields/checkDate';
import type { Field } from './DocumentForm';

type Texts = Pick<Field<object>, 'label' | 'placeholder' | 'emptyMessage' | 'invalidMessage' | 'validMessage'>;

export const birthField = (texts: Texts): Field<{ dateOfBirth: string }> => ({
  name: 'dateOfBirth',
  isDate: true,
  showPlaceholder: true,
  ...texts,
  // The limits are worked out at each check from the `now` that is passed in, not once at load.
  isGood: (text, _, now) => checkDate(text, birthLimits(now)).isValid,
});
