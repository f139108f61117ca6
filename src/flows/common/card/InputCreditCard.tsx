/*
 * Keeps the four parts of a card in one `details` object and lets the customer type or scan them.
 * Typed and scanned values go through `change`, which also drops an outdated message. Submitting
 * any field runs `submit`, which shows the first fault of expiry or code and then either focuses
 * the first gap or hands the card to `onSubmit`. The rules themselves come from `cardRules`. The
 * surrounding page sees a single field, through the handle registered with `useFormField`.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { ButtonSmall } from '../../../ui/buttons/ButtonSmall';
import { reportPress } from '../../../ui/buttons/reportPress';
import { TouchableIcon } from '../../../ui/buttons/TouchableIcon';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { InfoText } from '../../../ui/fields/fieldParts';
import { useFormField } from '../../../ui/fields/formField';
import { type InputHandle, InputText } from '../../../ui/fields/InputText';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { CardNumberInput } from './CardNumberInput';
import { CardScanSheet } from './CardScanSheet';
import { type CardDetails, fillCodeText, firstGap, securityCodeOf, submitMessage, validator } from './cardRules';

export type InputCreditCardProps = {
  testID: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Read in full at the first render only. Later on just a changed name is taken over.
   */
  card?: Partial<CardDetails>;
  /** Receives the function that empties the form. */
  resetFnRef?: { current: () => void };
  isLoading?: boolean;
  /** Under the number. */
  forcedMessage?: string | null;
  /** The number counts as wrong, whatever it looks like. */
  isRefused?: boolean;
  onSubmit?(card: CardDetails): void;
  onChange?(): void;
};

/**
 * One place for each allowed character, so the mask also limits the length of the name.
 */
const nameMask = '%s'.repeat(AppConfig.constants.cardholderNameInputMaxLength);
const empty: CardDetails = { name: '', number: '', expiry: '', cvv: '' };

/** The card form. It hands on a card only when everything about it can be right. */
export function InputCreditCard({
  testID,
  navigation,
  card,
  resetFnRef,
  isLoading = false,
  forcedMessage,
  isRefused = false,
  onSubmit = () => {},
  onChange = () => {},
}: InputCreditCardProps) {
  const [details, setDetails] = useState<CardDetails>({ ...empty, ...card });
  // Concerns expiry and security code only. The number field shows its own message.
  const [message, setMessage] = useState('');
  // The edit button makes way while the name is being typed.
  const [isNameFocused, setIsNameFocused] = useState(false);
  // Stays true when another page comes in front: the sheet is taken down then, and opens anew once
  // this page is back.
  const [isScanning, setIsScanning] = useState(false);
  const isInFront = useIsInFront(); // the scanner would hide a page that a link has opened
  const fields = {
    name: useRef<InputHandle>(null),
    number: useRef<InputHandle>(null),
    expiry: useRef<InputHandle>(null),
    cvv: useRef<InputHandle>(null),
  };

  const { name, number, expiry, cvv } = details;
  // Follows the typed number: an American Express card asks for a "CID" of four digits. As long as
  // no brand is known, it is "CVV" and three.
  const code = securityCodeOf(number);
  const change = (part: Partial<CardDetails>) => {
    // Merges into the latest state rather than the rendered one, so two changes before the next
    // render both survive.
    setDetails((held) => ({ ...held, ...part }));
    // A new name leaves the message standing, because `submitMessage` never looks at the name.
    if (!('name' in part)) setMessage('');
  };

  // Depends on the name's text, not on the card object: a new object with the same name doesn't
  // overwrite what the customer has typed. A name that disappears empties the field.
  useEffect(() => setDetails((held) => ({ ...held, name: card?.name ?? '' })), [card?.name]);
  // The line breaks keep the fields apart: without them, moving a character from the end of one
  // field to the start of the next would go unnoticed. The arrow calls `onChange` without
  // arguments, so none of the joined card text can go along.
  useOnOpenOrChange([name, number, expiry, cvv].join('\n'), () => onChange());
  useEffect(() => {
    // Empties the name too. The effect above brings it back only when `card.name` changes.
    if (resetFnRef) resetFnRef.current = () => setDetails(empty);
  }, [resetFnRef]);

  function submit() {
    // Set whatever the first gap is. On an empty form the focus goes to the name while the message
    // already asks for the expiry date.
    setMessage(submitMessage(details));
    // A refused number can pass the local rules, so `firstGap` alone would let the same card out
    // again. The way is free once the owner withdraws `isRefused`, which `CreditCardComponent`
    // does on a change.
    const gap = isRefused ? 'number' : firstGap(details);
    if (gap) fields[gap].current?.focus();
    else onSubmit(details);
  }

  // To the page around it the form is one field: it begins with the number, since the name is mostly known.
  const form = useRef<InputHandle>(null);
  // Has no dependency list, so the handle is rebuilt with each render and `submit` sees the
  // current name.
  useImperativeHandle(form, () => ({
    focus: () => fields.number.current?.focus(),
    blur: () => fields.number.current?.blur(),
    submit() {
      // Uses the number field's own submit rather than calling the function above directly.
      fields.number.current?.submit();
      // Comes last, so that a missing name gets the focus, in line with the order in `firstGap`.
      if (!name) fields.name.current?.focus();
    },
  }));
  useFormField(form, true);

  // Names the code of the typed brand in both texts, falling back to "CVV" and three digits while
  // the brand is unknown.
  function explainCode() {
    navigation.navigate('DynamicModalPage', {
      config: {
        theme: 'pink',
        iconRef: 'card',
        title: fillCodeText(AppTexts.ICC_CVVInfo_Title, number),
        subtitle: fillCodeText(AppTexts.ICC_CVVInfo_Subtitle, number),
        primaryButton: AppTexts.ICC_CVVInfo_Button,
      },
    });
    reportPress(`${testID}-info-button`);
  }

  return (
    <View testID={testID}>
      <InputText
        ref={fields.name}
        testID={`${testID}-name`}
        takesFocus={false}
        placeholder={AppTexts.ICC_NamePlaceholder}
        value={name}
        mask={nameMask}
        isValid
        autoCompleteType="cc-name"
        autoCapitalize="words"
        onFocus={() => setIsNameFocused(true)}
        onBlur={() => setIsNameFocused(false)}
        onChange={(next) => change({ name: next })}
        onSubmit={submit}
        InputRightComponent={
          !isNameFocused && (
            <ButtonSmall
              style={styles.edit}
              onPress={() => {
                // The name can't be opened for editing by this button while a request runs.
                if (isLoading) return;
                fields.name.current?.focus();
                reportPress(AppTexts.ICC_EditNameButton);
              }}
            >
              {AppTexts.ICC_EditNameButton}
            </ButtonSmall>
          )
        }
      />
      <CardNumberInput
        ref={fields.number}
        testID={`${testID}-number`}
        value={number}
        isLoading={isLoading}
        forcedMessage={forcedMessage}
        isRefused={isRefused}
        onChange={(next) => change({ number: next })}
        onSubmit={submit}
        onScan={() => setIsScanning(true)}
      />
      <View style={styles.row}>
        <InputText
          ref={fields.expiry}
          testID={`${testID}-expiry`}
          takesFocus={false}
          label={AppTexts.ICC_ExpiryLabel}
          placeholder={AppTexts.ICC_ExpiryPlaceholder}
          showPlaceholder
          value={expiry}
          mask="%M%M/%Y%Y"
          keyboardType="number-pad"
          autoCompleteType="cc-exp"
          isValid={validator.validExpiry(expiry)}
          onChange={(next) => change({ expiry: next })}
          onSubmit={submit}
          disableBoundingBox
          fullWidthBorder
          style={styles.half}
        />
        <InputText
          ref={fields.cvv}
          testID={`${testID}-cvv`}
          takesFocus={false}
          placeholder={code.name}
          value={cvv}
          mask={'%d'.repeat(code.size)}
          keyboardType="number-pad"
          autoCompleteType="cc-csc"
          isValid={cvv.length === code.size}
          onChange={(next) => change({ cvv: next })}
          onSubmit={submit}
          disableBoundingBox
          fullWidthBorder
          style={styles.half}
          InputRightComponent={
            <TouchableIcon
              iconRef="info"
              size={24}
              accessibilityLabel={fillCodeText(AppTexts.ICC_CVVInfo_Title, number)}
              disabled={isLoading}
              onPress={explainCode}
            />
          }
        />
      </View>
      <View style={styles.notes}>
        <InfoText testID={`${testID}-message`} color={Colors.RED}>
          {message}
        </InfoText>
        <TouchableOpacityActionWrapper
          testID={`${testID}-braintree`}
          aria-label="Secure payments by Braintree"
          disabled={isLoading}
          onPress={() => navigation.navigate('BraintreePage')}
          style={styles.badge}
        >
          <Picture name="braintreeBadge" size={151} />
        </TouchableOpacityActionWrapper>
        <StyledText style={styles.info}>{AppTexts.ICC_InfoText}</StyledText>
      </View>
      {isScanning && isInFront && (
        <CardScanSheet
          onNumber={(scanned) => {
            // The sheet has to be unmounted from here, as it doesn't close itself.
            setIsScanning(false);
            // Takes the same way as typing, so the message is dropped and the number is judged
            // like any other.
            change({ number: scanned });
          }}
          onError={(error) => {
            // A cancelled scan and a camera that is not allowed arrive here as well, not just
            // faults of the scanner.
            setIsScanning(false);
            Actioner.trigger(keyDefs.ERROR, error);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  half: { flex: 1 },
  edit: { marginLeft: 8 },
  notes: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  badge: { alignSelf: 'flex-start', marginTop: 12 },
  info: { marginTop: 14, ...TextStyles.small },
});
