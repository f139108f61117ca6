import { useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { removeSpaces } from '../../models/formatters/removeSpaces';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { InputText, type InputTextProps } from './InputText';
import type { OwnTextProps } from './OwnTextProps';
import { isValidMobile, isValidPhone } from './validators';

type Props = OwnTextProps &
  Pick<InputTextProps, 'label' | 'placeholder' | 'infoMessage' | 'invalidMessage'> & {
    /** Takes any Australian number, not only mobile ones. */
    usePhoneValidation?: boolean;
    /** The digits without blanks; null for an empty field. */
    onChange?: (number: string | null) => void;
  };

/** Address books, browsers and back ends write the country, too: behind a plus, digits for calls abroad, or nothing. */
const withoutCountry = (typed: string) => typed.replace(/^\D*((\+|00(\D*11)?)\D*61|61(?=(\D*\d){9}))[\D0]*/, '0');

const mask = '%d%d%d%d %d%d%d %d%d%d';
/** Foreign numbers are longer. Cut to ten digits, they may be somebody else's here. */
const phoneMask = (typed: string) => (typed.replace(/\D/g, '').length > 10 ? `${mask}%d` : mask);

export function InputMobile({
  testID = 'input-mobile',
  placeholder,
  value,
  isValid = true,
  usePhoneValidation = false,
  onValidate,
  onChange,
  onSubmit,
  ...others
}: Props) {
  const [text, setText] = useState(() => withoutCountry(String(value ?? ''))); // it may be a JSON number
  const isAccepted = isValid === true && (usePhoneValidation ? isValidPhone : isValidMobile)(text);
  useOnOpenOrChange(isAccepted, onValidate);
  return (
    <InputText
      {...others}
      testID={testID}
      placeholder={placeholder ?? AppTexts.IM_Placeholder}
      value={text}
      isValid={isAccepted}
      mask={usePhoneValidation ? phoneMask(text) : mask}
      maskFor={usePhoneValidation ? phoneMask : undefined}
      isMasked
      clean={withoutCountry}
      keyboardType="number-pad"
      autoCompleteType="tel"
      autoCapitalize="none"
      returnKeyType="go"
      returnKeyLabel="Go"
      onChange={(next) => {
        setText(next);
        onChange?.(removeSpaces(next));
      }}
      onSubmit={(number) => onSubmit?.(removeSpaces(number) ?? '')}
    />
  );
}
