/*
 * Asks for the account number with the previous provider and submits it as proof for the number.
 * The page keeps a copy of the typed text to validate it on each change, while `usePortProof`
 * supplies the submit function and the remaining props of the form.
 */
import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { isValidAccountId } from '../../../ui/fields/validators';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { AccountIDForm } from './AccountIDForm';
import { providerName } from './providerName';
import { savePort } from './savePort';
import { usePortProof } from './usePortProof';

/** Proves a postpaid number. */
export function ActivateAccountIDPage() {
  const provider = useActivateContext(({ previousProvider }) => providerName(previousProvider));
  // `onChange` is taken out because the page needs the event as well. The handler below has to
  // call it, or the hook would no longer learn that the text has changed.
  const { submit, onChange, ...form } = usePortProof(savePort);
  // Serves validation only; what is submitted is the account number that the form passes to
  // `onSubmit`.
  const [text, setText] = useState('');
  return (
    <NavBarLayout insetForFixedNavBar>
      <AccountIDForm
        {...form}
        title={AppTexts.AAIP_Title}
        subtitle={fillText(AppTexts.AAIP_Subtitle, { provider })}
        buttonLabel={AppTexts.AAIP_NextButton}
        placeholder={AppTexts.AAIP_Placeholder}
        invalidMessage={AppTexts.AAIP_InvalidMessage}
        isUppercase
        keyboardType="ascii-capable"
        isValid={isValidAccountId(text)}
        onChange={(next) => {
          setText(next);
          onChange();
        }}
        onSubmit={(accountNumber) => {
          Actioner.trigger(keyDefs.PORT_ACCOUNT_ID);
          void submit({ accountNumber });
        }}
      />
    </NavBarLayout>
  );
}
