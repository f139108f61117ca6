import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useRefocusInput } from '../../ui/bars/useRefocusInput';
import type { InputHandle } from '../../ui/fields/InputText';

/** The field of a form page: it takes the focus whenever the page comes to the front. */
export function useFocusedField() {
  const field = useRef<InputHandle>(null);
  useFocusEffect(useCallback(() => field.current?.focus(), []));
  useRefocusInput(field);
  return field;
}
