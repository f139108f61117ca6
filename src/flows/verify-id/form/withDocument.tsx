/*
 * Wraps a document's stack: the layout variant and the document go into contexts around the pages,
 * and the header follows them so that it lies on top. `load` is called at each render, not when
 * the stack is declared. It has to return the same object every time, or all readers of
 * `DocumentContext` render again.
 */
import type { ParamListBase, StackNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ComponentLayoutVariant, LayoutVariantContext } from '../../../ui/frames/ComponentLayout';
import type { DocumentForm } from './DocumentForm';
import { NavBarVerifyIdFlow } from './NavBarVerifyIdFlow';
import { DocumentContext } from './useDocument';

type StackOfPages = { state: StackNavigationState<ParamListBase>; children: ReactNode };

/** Tells the pages of a stack which document they ask for, and lays its header over them. */
export const withDocument =
  (load: () => DocumentForm<any>) =>
  ({ state, children }: StackOfPages) => (
    <LayoutVariantContext.Provider value={ComponentLayoutVariant.BUY_FLOW}>
      <DocumentContext.Provider value={load()}>
        {children}
        <NavBarVerifyIdFlow title={load().navTitle} state={state} />
      </DocumentContext.Provider>
    </LayoutVariantContext.Provider>
  );
