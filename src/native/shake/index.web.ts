import type { Shakes } from './types';

/** Nobody shakes a browser. */
export const onShake: Shakes['onShake'] = () => ({ remove() {} });
