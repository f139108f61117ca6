import type { DateTime } from 'luxon';
import { fillDated } from '../../models/formatters/fillDated';

/** Fills in the day of the next renewal. While it isn't known, the text says nothing of it. */
export const fillRenewal = (text: string, date: DateTime | null) => fillDated(text, date, 'dd MMMM yyyy');
