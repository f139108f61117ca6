import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { Address } from '../../../models/SDKModels';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { InfoText } from '../../../ui/fields/fieldParts';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { InputText, type InputTextProps } from '../../../ui/fields/InputText';
import { KeyboardAvoidingView } from '../../../ui/frames/KeyboardAvoidingView';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { FormPage } from '../FormPage';
import { stateOptions, streetTypeOptions, unitTypeOptions } from './addressOptions';
import type { ListSelectParams } from './routeParams';
import { addressLine, isComplete, isPostcodeTooShort } from './typedAddress';

type FieldName = keyof Address['responseData'];
type Picker = Pick<ListSelectParams, 'title' | 'options'>;

const {
  businessNameInputMaxLength,
  unitNumberInputMaxLength,
  streetNumberInputMaxLength,
  streetNameInputMaxLength,
  localityNameInputMaxLength,
} = AppConfig.constants;

/** The form for addresses that the look-up doesn't know. */
export function AddressInputPage() {
  const navigation = useAppNavigation();
  const { onDone, showBusinessName = false } = useRouteParams<'AddressInputPage'>();
  const [address, setAddress] = useState(Address.ConstructEmpty);
  const [postcodeMessage, setPostcodeMessage] = useState<string | null>(null);
  const [isStoring, setIsStoring] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const record = address.responseData;
  const change = (name: FieldName) => (text: string) =>
    setAddress((held) => Address.Construct({ ...held.responseData, [name]: text }));

  async function finish() {
    if (isPostcodeTooShort(record)) setPostcodeMessage('Postcode must be 4 digits.');
    if (!isComplete(record) || isStoring) return;
    setFailure(null);
    const storing = onDone?.(Address.Construct({ ...record, formattedAddress: addressLine(record) }));
    if (storing) {
      setIsStoring(true);
      const refusal = await storing;
      setIsStoring(false);
      if (refusal !== null) return setFailure(refusal);
    }
    navigation.getParent()?.goBack(); // the whole address stack, wherever `onDone` has gone
  }

  const field = (name: FieldName, placeholder: string, mask: string, more: Partial<InputTextProps> = {}) => (
    <InputText
      testID={`address-${name}`}
      placeholder={placeholder}
      value={record[name]}
      mask={mask}
      isValid
      autoCapitalize="words"
      disableBoundingBox
      fullWidthBorder
      onChange={change(name)}
      {...more}
    />
  );
  const picker = (name: FieldName, placeholder: string, { title, options }: Picker) => (
    <InputSelect
      testID={`address-${name}`}
      placeholder={placeholder}
      value={record[name] || null}
      disableBoundingBox
      fullWidthBorder
      onPress={() =>
        navigation.navigate('AddressInputListSelectPage', {
          title,
          options,
          selected: record[name],
          showBackButton: true,
          onDone: change(name),
        })
      }
    />
  );

  return (
    <FormPage title={AppTexts.AIP_Title}>
      <KeyboardAvoidingView offset={AppDimensions.TOP_INSET}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          {showBusinessName && field('siteName', AppTexts.AIP_BusinessName, '%i'.repeat(businessNameInputMaxLength))}
          <View style={styles.row}>
            <View style={styles.three}>
              {field('complexUnitIdentifier', AppTexts.AIP_Unit, '%i'.repeat(unitNumberInputMaxLength), {
                onSubmit: finish,
              })}
            </View>
            <View style={styles.two}>
              {picker('complexUnitType', AppTexts.AIP_UnitType, {
                title: AppTexts.AIP_UnitTypeTitle,
                options: unitTypeOptions,
              })}
            </View>
          </View>
          {field('streetNumber1', AppTexts.AIP_StreetNumber, '%i'.repeat(streetNumberInputMaxLength), {
            onSubmit: finish,
          })}
          {field('streetName', AppTexts.AIP_StreetName, '%i'.repeat(streetNameInputMaxLength))}
          {picker('streetType', AppTexts.AIP_StreetType, {
            title: AppTexts.AIP_StreetTypeTitle,
            options: streetTypeOptions,
          })}
          {field('localityName', AppTexts.AIP_Suburb, '%s'.repeat(localityNameInputMaxLength), { onSubmit: finish })}
          <View style={styles.row}>
            <View style={styles.two}>
              {field('postcode', AppTexts.AIP_Postcode, '%d%d%d%d', {
                keyboardType: 'number-pad',
                forcedMessage: postcodeMessage,
                onChange(text) {
                  setPostcodeMessage(null);
                  change('postcode')(text);
                },
                onSubmit: finish,
              })}
            </View>
            <View style={styles.one}>
              {picker('stateTerritory', AppTexts.AIP_State, { title: AppTexts.AIP_StateTitle, options: stateOptions })}
            </View>
          </View>
          <StyledText style={styles.disclaimer}>{AppTexts.AIP_Disclaimer}</StyledText>
          {failure && (
            <InfoText color={Colors.RED} style={styles.failure}>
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

const styles = StyleSheet.create({
  form: {
    width: AppDimensions.FULL_WIDTH,
    paddingTop: 20,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
    paddingBottom: AppDimensions.BOTTOM_SPACER,
  },
  row: { flexDirection: 'row', gap: 20 },
  one: { flex: 1 },
  two: { flex: 2 },
  three: { flex: 3 },
  button: { alignItems: 'center' },
  failure: { marginBottom: 14 },
  disclaimer: { marginVertical: 16, ...TextStyles.small },
});
