/** What the shell's own pages take when they are opened. */
export type ShellRouteParams = {
  IntroPage: undefined;
  HomeModalStack: undefined;
};
