import type { ReactNode } from 'react';
import { NavBarBuyFlow, type StackOfPages } from './NavBarBuyFlow';

/** Lays the one header of the buy flow over its pages. */
export const withBuyFlowHeader = ({ children, state, descriptors }: StackOfPages & { children: ReactNode }) => (
  <>
    {children}
    <NavBarBuyFlow state={state} descriptors={descriptors} />
  </>
);
