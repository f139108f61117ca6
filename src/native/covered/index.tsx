import type { CoveredProps } from './types';

/** On phones the navigators' own cards hide what lies beneath from screen readers. */
export const Covered = ({ children }: CoveredProps) => children;
