/*
 * Shows the text inputs in the states a form can bring them into: empty, valid, rejected, busy and
 * disabled. Only NameField stores what is typed; the other fields get fixed props and no change
 * handler from here.
 */
import { useState } from 'react';
import { InputDate } from '../../../ui/fields/InputDate';
import { InputEmail } from '../../../ui/fields/InputEmail';
import { InputMobile } from '../../../ui/fields/InputMobile';
import { InputPassword } from '../../../ui/fields/InputPassword';
import { InputText } from '../../../ui/fields/InputText';
import { Specimen } from './Specimen';

function NameField() {
  const [name, setName] = useState('');
  // Validity is worked out again on each render from the length: an empty name and "A" are not
  // valid, "Al" is. Empty and too short have separate messages, which is why the specimen asks for
  // both to be tried.
  return (
    <InputText
      testID="gallery-name"
      value={name}
      onChange={setName}
      isValid={name.length > 1}
      label="First name"
      placeholder="Your first name"
      infoMessage="As it stands on your identity document"
      emptyMessage="Please enter your first name"
      invalidMessage="That's a little short"
      validMessage="Nice to meet you!"
      autoCompleteType="name"
    />
  );
}

export function FieldsSection() {
  // Sample values are picked to bring out a certain state. 31/04/1990 has the right format, but
  // April ends on the 30th, so it fits the message about a missing day. The passwords differ in
  // having digits or not, and one is shown unhidden.
  return (
    <>
      <Specimen label="InputText: press the return key while it is empty or too short">
        <NameField />
      </Specimen>
      <Specimen label="With an error that its page insists on">
        <InputText label="Promo code" value="TREES4ME" hasFailedValidation invalidMessage="This code has run out" />
      </Specimen>
      <Specimen label="With a notice, busy">
        <InputText label="SIM number" value="8961 0000 1234" isLoading forcedMessage="Checking…" isValid />
      </Specimen>
      <Specimen label="Disabled: the field opens a list">
        <InputText label="Street type" value="Avenue" isDisabled />
        <InputText placeholder="Unit type" isDisabled fullWidthBorder />
      </Specimen>
      <Specimen label="InputEmail">
        <InputEmail isValid infoMessage="We'll send your receipts there" />
      </Specimen>
      <Specimen label="InputPassword">
        <InputPassword />
        <InputPassword value="Secret" hidePassword={false} />
        <InputPassword value="Secret123" />
      </Specimen>
      <Specimen label="InputMobile">
        <InputMobile value="0412345678" label="Mobile number" validMessage="Looks good!" />
        <InputMobile invalidMessage="Please enter a valid mobile number" />
      </Specimen>
      <Specimen label="InputDate">
        <InputDate placeholder="DD/MM/YYYY" label="Date of birth" showPlaceholder emptyMessage="When were you born?" />
        <InputDate value="31/04/1990" label="Date of birth" invalidMessage="The calendar doesn't have this day" />
      </Specimen>
    </>
  );
}
