import { createContext, useContext } from 'react';
import { GreenIdContext, useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import type { DocumentForm } from './DocumentForm';

/** The stack says once for all of its pages which document they ask for. */
export const DocumentContext = createContext<DocumentForm<any> | null>(null);

type Texts = Record<string, string>;

/** The document that the page belongs to, with what was entered so far. */
export function useDocument() {
  const document = useContext(DocumentContext)!;
  const { form: name, setter } = document;
  const form = useGreenIdContext((check) => check[name as 'medicareCard']);
  /** The form may have changed since the page was drawn, for instance behind a list. */
  function keep(texts: Texts) {
    const check = GreenIdContext.getState();
    check[setter as 'setMedicareCard']({ ...check[name as 'medicareCard'], ...texts });
  }
  return { document, form: form as unknown as Texts, keep };
}
