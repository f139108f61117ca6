/*
 * Shows the controls for choosing or switching something, each in several states. The interactive
 * ones live in small components that hold their own state, so using one rerenders only its own
 * specimen. The rest have fixed props.
 */
import { useRef, useState } from 'react';
import { Success } from '../../../models/SDKModels';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { AsyncCardSwitchItem } from '../../../ui/fields/AsyncCardSwitchItem';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { Checkbox, type CheckboxHandle } from '../../../ui/fields/Checkbox';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { RadioButtonGroup } from '../../../ui/fields/RadioButtonGroup';
import { HighlightText } from '../../../ui/text/HighlightText';
import { BoundingBox } from '../../../ui/theme/BoundingBox';
import { Specimen } from './Specimen';

function ConsentBox() {
  const [checked, setChecked] = useState(false);
  // The handle lets the button call demand on the checkbox from outside. It is null until the
  // checkbox has mounted, hence the optional call.
  const box = useRef<CheckboxHandle>(null);
  return (
    <>
      <Checkbox ref={box} checked={checked} onPress={() => setChecked(!checked)}>
        I have read and agree to the terms and conditions, the critical information summary and the privacy policy
      </Checkbox>
      <ButtonRounded variant="outlined" onPress={() => box.current?.demand()}>
        Buy without it
      </ButtonRounded>
    </>
  );
}

function Colour() {
  // The option strings double as keys, so the initial value must be one of them.
  const [colour, setColour] = useState('Green');
  return <RadioButtonGroup options={['Green', 'Pink', 'Navy']} selectedOptionKey={colour} onSelect={setColour} />;
}

function Switches() {
  const [isOn, setIsOn] = useState(true);
  const [isWanted, setIsWanted] = useState(false);
  // Stands for the value a back end would keep. A ref suits this: writing it causes no render, and
  // fetchFn reads the latest value whichever render it was created in.
  const kept = useRef(false);
  return (
    <>
      <CardSwitchItem label="Caller ID" value={isOn} onSwitch={setIsOn} />
      <AsyncCardSwitchItem
        label="Emails (takes five seconds)"
        initialValue={isWanted}
        setInitialValue={setIsWanted}
        fetchFn={async () => kept.current}
        toggleFn={async (next) => {
          // Switching on stores true and reports success at once, after which fetchFn answers
          // true. Any wait that the label speaks of therefore comes from AsyncCardSwitchItem and
          // not from here.
          kept.current = next;
          return Success();
        }}
      />
      <CardSwitchItem label="Busy" isLoading />
      <CardSwitchItem label="Disabled" value disabled />
      <CardSwitchItem label="Call forwarding" value labelOnly showArrow />
      <CardSwitchItem label="Voicemail" value={false} labelOnly showArrow forceLowOpacity />
    </>
  );
}

export function ChoicesSection() {
  // The HighlightText sample is chosen to be awkward: the search is in lower case and has a comma
  // after "harbour", while the address is in capitals and has none there.
  return (
    <>
      <Specimen label="InputSelect: empty, chosen, missing">
        <InputSelect placeholder="State" infoMessage="Where your licence was issued" />
        <InputSelect placeholder="State" value="New South Wales" />
        <InputSelect placeholder="Country of issue" hasFailedValidation invalidMessage="Please choose a country" />
      </Specimen>
      <Specimen label="Checkbox">
        <ConsentBox />
        <Checkbox checked isDisabled disableAnimation>
          Disabled
        </Checkbox>
      </Specimen>
      <Specimen label="RadioButtonGroup">
        <Colour />
      </Specimen>
      <Specimen label="CardSwitchItem and AsyncCardSwitchItem">
        <Switches />
      </Specimen>
      <Specimen label="HighlightText">
        <BoundingBox paddingHorizontal={36}>
          <HighlightText search="12 harbour," text="12 HARBOUR STREET, SYDNEY NSW 2000" />
        </BoundingBox>
      </Specimen>
    </>
  );
}
