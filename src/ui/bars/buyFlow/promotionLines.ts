import { removeTrailingFullstop } from '../../../models/formatters/removeTrailingFullstop';

/** The promotions of an order, as the header tells them: the first, and what follows from it. */
export function promotionLines([first = '', ...rest]: string[]) {
  const details = removeTrailingFullstop(rest.join('\n'));
  return { first, details, hint: rest.length > 1 ? 'Expand for full details' : details };
}
