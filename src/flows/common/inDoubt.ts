/** For a request without a clear answer, which is no refusal: it may still be carried out. */
export const inDoubt = {
  iconRef: 'alert',
  title: 'We don’t know yet if that went through',
  subtitle: 'Your request got no clear answer. Please check your plan before you try again.',
};
