import type { AppNavigation } from '../../../base/routeParams';

/** Leaves the shop-SIM branch: the flow restarts at the welcome page, whatever lay beneath. */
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
