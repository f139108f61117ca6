/** How page content springs in and out. */
export const SpringConfigs = {
  CONTENT_IN: { stiffness: 200, damping: 100, mass: 1, overshootClamping: true },
  CONTENT_OUT: {
    stiffness: 800,
    damping: 400,
    mass: 1,
    restDisplacementThreshold: 0.5,
    restSpeedThreshold: 0.5,
    overshootClamping: true,
  },
};

/** Content rises into place from below, and leaves upwards. */
export const CONTENT_TRANSITION_IN_OFFSET_Y = 15;
export const CONTENT_TRANSITION_OUT_OFFSET_Y = -10;
