import { IN_DOUBT } from '../../client/fateOf';

/** For a step of the activation without a clear answer. The homepage is read again and shows what became of it. */
export const mayBeUnderWay = {
  iconRef: 'alert',
  title: IN_DOUBT,
  subtitle: 'Your request got no clear answer. Please check the homepage before you try again.',
};
