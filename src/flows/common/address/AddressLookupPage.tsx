/*
 * Suggests addresses for the typed text, fetches the full record of the one that is pressed and
 * hands it to onDone. A pick moves the page from searching to fetching, and on to storing if
 * onDone returns a promise; then it returns to searching, whatever the outcome. A failed fetch and
 * a refusal by onDone both end up as the message of the input, and another suggestion can be
 * picked. The form for typing an address by hand is reachable from the list and from the empty
 * result, and gets the same onDone.
 */
import { useRef, useState } from 'react';
import { FlatList, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { IconLink } from '../../../ui/buttons/IconLink';
import { RowSeparator } from '../../../ui/buttons/RowSeparator';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { FormFieldContext, useFirstField } from '../../../ui/fields/formField';
import { InputText } from '../../../ui/fields/InputText';
import { frameStyles } from '../../../ui/frames/frameStyles';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { HighlightText } from '../../../ui/text/HighlightText';
import { StyledText } from '../../../ui/text/StyledText';
import { TextSubtitle } from '../../../ui/text/TextSubtitle';
import { TextTitle } from '../../../ui/text/TextTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { MIN_LENGTH, useSuggestions } from './useSuggestions';

/** Finds an address while it is being typed. */
export function AddressLookupPage() {
  const navigation = useAppNavigation();
  const {
    onDone,
    popOnDone = true,
    showBusinessName = false,
    placeholder = AppTexts.ALP_Placeholder,
    value = '',
  } = useRouteParams<'AddressLookupPage'>();
  const field = useFirstField();
  const [typed, setTyped] = useState(value);
  const { search, suggestions, isBusy } = useSuggestions(typed);
  // The input shows as loading in both later steps, but only storing freezes the page and blocks
  // the way to the manual form. During fetching the customer may still leave.
  const [step, setStep] = useState<'searching' | 'fetching' | 'storing'>('searching');
  const [failure, setFailure] = useState<string | null>(null);
  // A ref and not state, because a second press can come before the next render and would still
  // read the old state.
  const hasPicked = useRef(false);

  /** The first pick wins, and only while the customer waits for it here. */
  async function pick(id: string) {
    if (hasPicked.current) return;
    hasPicked.current = true;
    setFailure(null);
    setStep('fetching');
    // Stays true once the address was taken, so a page that is still visible accepts no second
    // pick. False opens it for another try.
    hasPicked.current = await handOver(id);
    setStep('searching');
  }

  /** Resolves whether the address was taken. */
  async function handOver(id: string) {
    const result = await currentClient().getAddress(id);
    // The customer may have left during the request. Then the address is dropped: onDone doesn't
    // run, and no navigation is triggered from here.
    if (!(await isStillOn(navigation))) return false;
    if (!result.isOk()) {
      setFailure(result.getFailure().message);
      return false;
    }
    // Comes before onDone, so a page that onDone opens is opened after this one was told to close.
    // With popOnDone set to false the page stays, which a receiver that returns a promise needs if
    // its refusal is to be read here.
    if (popOnDone) navigation.goBack();
    const storing = onDone?.(result.getSuccess());
    if (!storing) return true;
    setStep('storing');
    const refusal = await storing;
    setFailure(refusal);
    // Closes the stack around this page, not just the page. After a refusal nothing closes, and
    // the message is already set.
    if (refusal === null) navigation.getParent()?.goBack();
    return refusal === null;
  }

  const enterByHand = () => step !== 'storing' && navigation.navigate('AddressInputPage', { onDone, showBusinessName });

  return (
    <ModalLayout
      onClose={() => navigation.goBack()}
      isFrozen={step === 'storing'}
      paddingTop={AppDimensions.NAVBAR_HEIGHT}
    >
      <FormFieldContext.Provider value={field.add}>
        <InputText
          testID="address-lookup-input"
          placeholder={placeholder}
          value={typed}
          autoCapitalize="words"
          isLoading={isBusy || step !== 'searching'}
          hasSpinner
          forcedMessage={failure}
          onChange={(text) => {
            // The message belongs to the last pick, so it goes as soon as the text changes.
            setFailure(null);
            setTyped(text);
          }}
        />
      </FormFieldContext.Provider>
      {suggestions?.length ? (
        <FlatList
          data={suggestions}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="always"
          onScrollBeginDrag={Keyboard.dismiss}
          style={styles.list}
          renderItem={({ item: { id, address } }) => (
            // The address is the customer's own, so the press is reported without it.
            <TouchableOpacityActionWrapper ctaText="address-suggestion" onPress={() => pick(id)} style={styles.row}>
              <HighlightText search={search} text={address} />
            </TouchableOpacityActionWrapper>
          )}
          ListFooterComponent={
            <View style={styles.footer}>
              <RowSeparator />
              <IconLink onPress={enterByHand}>{AppTexts.ALP_ManualButton}</IconLink>
            </View>
          }
        />
      ) : (
        <Nothing typed={typed} isSearchOver={suggestions !== null && !isBusy} onManual={enterByHand} />
      )}
    </ModalLayout>
  );
}

type NothingProps = { typed: string; isSearchOver: boolean; onManual(): void };

/**
 * Fills the space while there are no suggestions. An empty input gets the starting hint; a text
 * shorter than MIN_LENGTH, or a search that is still running, gets nothing, so "not found" doesn't
 * flash up between two keystrokes. Only a finished search without a hit offers the manual form.
 */
function Nothing({ typed, isSearchOver, onManual }: NothingProps) {
  if (!typed) return <StyledText style={styles.start}>{AppTexts.ALP_StartPlaceholder}</StyledText>;
  if (typed.length < MIN_LENGTH || !isSearchOver) return null;
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      onScrollBeginDrag={Keyboard.dismiss}
      style={frameStyles.fill}
      contentContainerStyle={styles.nothing}
    >
      <TextTitle align="center">{AppTexts.ALP_ErrorTitle}</TextTitle>
      <TextSubtitle align="center">{AppTexts.ALP_ErrorSubtitle}</TextSubtitle>
      <ButtonRounded onPress={onManual}>{AppTexts.ALP_ErrorButton}</ButtonRounded>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 8 },
  footer: { gap: 16, paddingTop: 8, paddingBottom: AppDimensions.BOTTOM_SPACER, alignItems: 'flex-start' },
  start: { marginTop: 40, ...TextStyles.body, textAlign: 'center' },
  nothing: { paddingVertical: 24, gap: 12 },
});
