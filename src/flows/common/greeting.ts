import { AppTexts } from '../../base/AppTexts';

/** How the home greets a customer, also while nobody has told it the name. */
export const greeting = (name?: string | null) =>
  name ? `${AppTexts.THP_Greetings} ${name},` : AppTexts.THP_Greetings;
