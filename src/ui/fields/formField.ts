import { NavigationContext } from '@react-navigation/native';
import { createContext, type RefObject, useContext, useEffect, useMemo, useRef } from 'react';
import { useRefocusInput } from '../bars/useRefocusInput';
import { useIsInFront } from '../hooks/useIsInFront';
import type { InputHandle } from './InputText';

type Field = RefObject<InputHandle | null>;

/** Registers a form's fields in their order. Returns a function that removes the field. */
export const FormFieldContext = createContext<((field: Field) => () => void) | null>(null);

/** Makes a field known to the form around it. */
export function useFormField(field: Field, isFormField: boolean) {
  const add = useContext(FormFieldContext);
  useEffect(() => (isFormField ? add?.(field) : undefined), [add, field, isFormField]);
}

/** The first field of a form page: it takes the focus whenever the page comes to the front. */
export function useFirstField() {
  const isOnPage = useContext(NavigationContext) !== undefined;
  const isInFront = useIsInFront();
  const fields = useRef<Field[]>([]).current;
  const first = useMemo(
    () => ({
      add(field: Field) {
        fields.push(field);
        return () => void fields.splice(fields.indexOf(field), 1);
      },
      focus: () => fields[0]?.current?.focus(),
      submit: () => fields[0]?.current?.submit(),
    }),
    [fields],
  );
  useEffect(() => {
    if (isOnPage && isInFront) first.focus();
  }, [isOnPage, isInFront, first]);
  useRefocusInput(first);
  return first;
}
