/** What the welcome page shows, or is on its way to. */
export const WelcomeMode = { WELCOME_OVERLAY: 'welcomeOverlay', SIGNUP: 'signup', LOGIN: 'login' } as const;
export type WelcomeMode = (typeof WelcomeMode)[keyof typeof WelcomeMode];
