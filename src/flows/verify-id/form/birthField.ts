import type { DateTime } from 'luxon';
import { checkDate } from '../../../ui/fields/checkDate';
import type { Field } from './DocumentForm';

type Texts = Pick<Field<object>, 'label' | 'placeholder' | 'emptyMessage' | 'invalidMessage' | 'validMessage'>;

/** Between which days of birth a customer may buy a subscription. */
export const birthLimits = (now: DateTime) => ({
  minimumDate: now.minus({ years: 120 }),
  maximumDate: now.minus({ years: 13 }),
});

export const birthField = (texts: Texts): Field<{ dateOfBirth: string }> => ({
  name: 'dateOfBirth',
  isDate: true,
  showPlaceholder: true,
  ...texts,
  isGood: (text, _, now) => checkDate(text, birthLimits(now)).isValid,
});
