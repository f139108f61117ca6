import type { SpaceKey } from './types';

/** Phones do it by themselves. */
export const letSpacePress: SpaceKey['letSpacePress'] = () => {};
