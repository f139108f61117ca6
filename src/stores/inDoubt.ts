import { IN_DOUBT } from '../client/fateOf';

/** For a request without a clear answer, which is no refusal: it may still be carried out. */
export const inDoubt = {
  iconRef: 'alert',
  title: IN_DOUBT,
  subtitle: 'Your request got no clear answer. Please check your plan before you try again.',
};

/** The same for a step of the activation. The homepage is read again and shows what became of it. */
export const activationInDoubt = {
  ...inDoubt,
  subtitle: 'Your request got no clear answer. Please check the homepage before you try again.',
};
