import type { ReactNode } from 'react';
import { ComponentLayoutVariant, LayoutVariantContext } from '../../frames/ComponentLayout';
import { NavBarBuyFlow, type StackOfPages } from './NavBarBuyFlow';

/** Lays the one header of the buy flow over its pages, and makes room for it on them. */
export const withBuyFlowHeader = ({ children, state, descriptors }: StackOfPages & { children: ReactNode }) => (
  <LayoutVariantContext.Provider value={ComponentLayoutVariant.BUY_FLOW}>
    {children}
    <NavBarBuyFlow state={state} descriptors={descriptors} />
  </LayoutVariantContext.Provider>
);
