/*
 * Collects an address by hand in one state record, which the text fields and the list pages both
 * write through the same change function. The button and the submit key of some fields run the
 * same final step: it leads to the first gap, or adds the one-line form of the address, hands it
 * to onDone and closes the whole address stack. If onDone returns a promise, the page is frozen
 * until that resolves. Null then closes the stack, while a message is shown above the button and
 * the typed address stays for another try.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { Address } from '../../../models/SDKModels';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { InfoText } from '../../../ui/fields/fieldParts';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { type InputHandle, InputText, type InputTextProps } from '../../../ui/fields/InputText';
import { KeyboardAvoidingView } from '../../../ui/frames/KeyboardAvoidingView';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { FormPage } from '../FormPage';
import { stateOptions, streetTypeOptions, unitTypeOptions } from './addressOptions';
import type { ListSelectParams } from './routeParams';
import { addressLine, firstGap, isPostcodeTooShort } from './typedAddress';

type FieldName = keyof Address['responseData'];

/**
 * Each mask repeats its token this many times, so these numbers set how many places a field has.
 */
const {
  businessNameInputMaxLength,
  unitNumberInputMaxLength,
  streetNumberInputMaxLength,
  streetNameInputMaxLength,
  localityNameInputMaxLength,
} = AppConfig.constants;

/** The fields that open a list. */
const lists = {
  complexUnitType: { title: AppTexts.AIP_UnitTypeTitle, options: unitTypeOptions },
  streetType: { title: AppTexts.AIP_StreetTypeTitle, options: streetTypeOptions },
  stateTerritory: { title: AppTexts.AIP_StateTitle, options: stateOptions },
} satisfies Partial<Record<FieldName, Pick<ListSelectParams, 'title' | 'options'>>>;
type ListName = keyof typeof lists;
/**
 * Narrows the name so that finish can tell two kinds of gap apart: streetType and stateTerritory
 * open their list, while streetName, localityName and postcode have an input to focus.
 */
const hasList = (name: FieldName): name is ListName => name in lists;

/** "3/45" is flat 3, number 45. The masks would drop the sign between them, and make it number 345. */
const partNumbers = (typed: string) => typed.replace(/[/,&]/g, ' ');

/** The form for addresses that the look-up doesn't know. */
export function AddressInputPage() {
  const navigation = useAppNavigation();
  const { onDone, showBusinessName = false } = useRouteParams<'AddressInputPage'>();
  const [address, setAddress] = useState(Address.ConstructEmpty);
  const [postcodeMessage, setPostcodeMessage] = useState<string | null>(null);
  const [isStoring, setIsStoring] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const record = address.responseData;
  // Filled by the ref callbacks in field. React sets an entry back to null when its input
  // unmounts, hence the optional call in finish.
  const inputs = useRef<Partial<Record<FieldName, InputHandle | null>>>({});
  // Builds on the held address and not on the one of this render: a list page keeps this function
  // while it is open and calls it later, and a copy from back then would undo changes made since.
  const change = (name: FieldName) => (text: string) =>
    setAddress((held) => Address.Construct({ ...held.responseData, [name]: text }));

  // The list page answers with the key of the chosen option, so the record holds the key and not
  // the label shown in the list.
  const openList = (name: ListName) =>
    navigation.navigate('AddressInputListSelectPage', {
      ...lists[name],
      selected: record[name],
      showBackButton: true,
      onDone: change(name),
    });

  /** Leads to the first field that is missing something, or hands the address on. */
  async function finish() {
    // An empty postcode gets no message here, but it still counts as a gap. The message and the
    // focus can differ: with no street name and the postcode "200", the message appears at the
    // postcode while the focus goes to the street name, which comes first in the order of required
    // fields.
    if (isPostcodeTooShort(record)) setPostcodeMessage('Postcode must be 4 digits.');
    const gap = firstGap(record);
    if (gap) return hasList(gap) ? openList(gap) : inputs.current[gap]?.focus();
    // Four text fields call finish as well as the button, so a second hand-over has to be stopped
    // here and not only at the button.
    if (isStoring) return;
    setFailure(null);
    // The one-line form is made from the record at this moment, so it can't lag behind the single
    // fields. Without an onDone, or with one that returns nothing, there is no wait and the stack
    // closes at once.
    const storing = onDone?.(Address.Construct({ ...record, formattedAddress: addressLine(record) }));
    if (storing) {
      setIsStoring(true);
      const refusal = await storing;
      setIsStoring(false);
      // Only null counts as stored. Any string keeps the page open with everything that was typed.
      if (refusal !== null) return setFailure(refusal);
    }
    navigation.getParent()?.goBack(); // the whole address stack, wherever `onDone` has gone
  }

  // The extra props are spread last, so they replace the defaults. A caller that passes its own
  // onChange must store the text itself.
  const field = (name: FieldName, placeholder: string, mask: string, more: Partial<InputTextProps> = {}) => (
    <InputText
      ref={(handle: InputHandle | null) => {
        inputs.current[name] = handle;
      }}
      testID={`address-${name}`}
      placeholder={placeholder}
      value={record[name]}
      mask={mask}
      clean={partNumbers}
      isValid
      autoCapitalize="words"
      disableBoundingBox
      fullWidthBorder
      onChange={change(name)}
      {...more}
    />
  );
  // An empty value is passed as null, so the select doesn't get an empty string as its choice.
  const picker = (name: ListName, placeholder: string) => (
    <InputSelect
      testID={`address-${name}`}
      placeholder={placeholder}
      value={record[name] || null}
      disableBoundingBox
      fullWidthBorder
      onPress={() => openList(name)}
    />
  );

  // While the address is being stored, FormPage ignores the phone's back button, so the customer
  // is still here to see a refusal.
  return (
    <FormPage title={AppTexts.AIP_Title} isFrozen={isStoring}>
      <KeyboardAvoidingView offset={AppDimensions.TOP_INSET}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          {showBusinessName && field('siteName', AppTexts.AIP_BusinessName, '%i'.repeat(businessNameInputMaxLength))}
          <View style={styles.row}>
            <View style={styles.unit}>
              {field('complexUnitIdentifier', AppTexts.AIP_Unit, '%i'.repeat(unitNumberInputMaxLength), {
                onSubmit: finish,
              })}
            </View>
            <View style={styles.unit}>{picker('complexUnitType', AppTexts.AIP_UnitType)}</View>
          </View>
          {field('streetNumber1', AppTexts.AIP_StreetNumber, '%i'.repeat(streetNumberInputMaxLength), {
            onSubmit: finish,
          })}
          {field('streetName', AppTexts.AIP_StreetName, '%i'.repeat(streetNameInputMaxLength))}
          {picker('streetType', AppTexts.AIP_StreetType)}
          {field('localityName', AppTexts.AIP_Suburb, '%s'.repeat(localityNameInputMaxLength), { onSubmit: finish })}
          <View style={styles.row}>
            <View style={styles.two}>
              {field('postcode', AppTexts.AIP_Postcode, '%d%d%d%d', {
                keyboardType: 'number-pad',
                forcedMessage: postcodeMessage,
                // Takes the place of the default onChange of field, hence the call to change
                // below. The message goes with the first edit and is judged again at the next
                // finish.
                onChange(text) {
                  setPostcodeMessage(null);
                  change('postcode')(text);
                },
                onSubmit: finish,
              })}
            </View>
            <View style={styles.one}>{picker('stateTerritory', AppTexts.AIP_State)}</View>
          </View>
          <StyledText style={styles.disclaimer}>{AppTexts.AIP_Disclaimer}</StyledText>
          {failure && (
            <InfoText role="alert" color={Colors.RED} style={styles.failure}>
              {failure}
            </InfoText>
          )}
          <View style={styles.button}>
            <ButtonRounded testID="address-done" disableBoundingBox isLoading={isStoring} onPress={finish}>
              Done
            </ButtonRounded>
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </FormPage>
  );
}

/**
 * Two unit boxes need 130 + 20 + 130 = 280 points beside each other; in a narrower row the second
 * wraps below the first and both grow to the full width.
 */
const styles = StyleSheet.create({
  form: {
    width: AppDimensions.FULL_WIDTH,
    paddingTop: 20,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
    paddingBottom: AppDimensions.BOTTOM_SPACER,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  /** Two beside each other, unless the phone is so narrow that their names would break. */
  unit: { flexGrow: 1, flexBasis: 130 },
  one: { flex: 1, minWidth: 88 },
  two: { flex: 2 },
  button: { alignItems: 'center' },
  failure: { marginBottom: 14 },
  disclaimer: { marginVertical: 16, ...TextStyles.small },
});
