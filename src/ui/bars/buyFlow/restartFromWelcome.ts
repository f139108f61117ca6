import type { AppNavigation } from '../../../base/routeParams';

/** Leaves the branch for a SIM from a shop: the flow begins anew at the welcome page, whatever lay beneath. */
export const restartFromWelcome = (navigation: AppNavigation) =>
  navigation.reset({
    index: 0,
    routes: [
      {
        name: 'WelcomeCarouselPage',
        params: {
          initialWelcomeOverlay: true,
          transition: 'none',
          disableNavbarAnimation: true,
          backFromRetail: true,
        },
      },
    ],
  });
