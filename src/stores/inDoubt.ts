import { IN_DOUBT } from '../client/fateOf';

/** For a request whose outcome is unknown: it may still be carried out. */
export const inDoubt = {
  iconRef: 'alert',
  title: IN_DOUBT,
  subtitle: 'Please check your plan before you try again.',
};

/** The same for a step of the activation. The home reloads and shows the outcome. */
export const activationInDoubt = {
  ...inDoubt,
  subtitle: 'Please check the homepage before you try again.',
};
