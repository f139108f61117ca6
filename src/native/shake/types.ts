/**
 * Takes a listener for shakes; the caller ends the subscription with `remove`.
 */
export type Shakes = { onShake(listener: () => void): { remove(): void } };
