import type { ReactNode } from 'react';

/** Takes a page that lies under another one out of reach. */
export type CoveredProps = { isCovered: boolean; name?: string; children: ReactNode };
