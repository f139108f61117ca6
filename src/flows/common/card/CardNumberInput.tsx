/*
 * Draws the card number field and judges its value by the shared `validator`, which supplies mask,
 * validity and brand. It holds no state: the typed number goes out through `onChange` and comes
 * back as `value`. The text size is worked out once, when the module loads, from the width of the
 * screen.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { isCardScannerSupported } from '../../../native/cardScanner';
import { ButtonSmall } from '../../../ui/buttons/ButtonSmall';
import { reportPress } from '../../../ui/buttons/reportPress';
import { type InputHandle, InputText } from '../../../ui/fields/InputText';
import { IconFont } from '../../../ui/icons/IconFont';
import { Picture } from '../../../ui/pictures/Picture';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { numberMessage, validator } from './cardRules';

type Props = {
  ref?: Ref<InputHandle>;
  testID?: string;
  value: string;
  isLoading: boolean;
  forcedMessage?: string | null;
  /**
   * Makes the field invalid even when the number passes the local rules.
   */
  isRefused: boolean;
  onChange(number: string): void;
  onSubmit(): void;
  onScan(): void;
};

const SIZE = 36;

const { FULL_WIDTH, HORIZONTAL_INSET_LARGE } = AppDimensions;
const SCAN_WIDTH = 44;
/** Of sixteen noughts with their blanks, measured in text sizes. */
const LONGEST_NUMBER = 11.1;
/**
 * What the insets and the scan button leave for the digits. With 200 left, the text size is 200 /
 * 11.1 rounded down, so 18; with 300 it would be 27 and is held at 24.
 */
const ROOM = FULL_WIDTH - 2 * HORIZONTAL_INSET_LARGE - SCAN_WIDTH;
/** Customers compare the number with their card, so it is whole on every phone. */
const TEXT_SIZE = Math.min(24, Math.floor(ROOM / LONGEST_NUMBER));

/**
 * An empty number, one that can't be valid and any brand but these two get the same faded icon, in
 * the same size as the pictures.
 */
function BrandMark({ type }: { type: string }) {
  if (type === 'visa' || type === 'mastercard') return <Picture name={type} size={SIZE} label={type} />;
  return <IconFont iconRef="creditcard" size={SIZE} style={styles.anyBrand} />;
}

/** The number of a card, with the mark of its brand, and the camera that can read it. */
export const CardNumberInput = ({
  ref,
  testID,
  value,
  isLoading,
  forcedMessage,
  isRefused,
  onChange,
  onSubmit,
  onScan,
}: Props) => (
  <InputText
    ref={ref}
    testID={testID}
    takesFocus={false}
    textSize={TEXT_SIZE}
    borderWidthRatio={0.82} // as far as the longest number
    label={AppTexts.ICC_NumberLabel}
    placeholder={AppTexts.ICC_NumberPlaceholder}
    value={value}
    mask={validator.getMask(value)}
    maskFor={(typed) => validator.getMask(typed)}
    isMasked
    keyboardType="number-pad"
    autoCompleteType="cc-number"
    isValid={validator.isValid(value) && !isRefused}
    hasFailedValidation={Boolean(forcedMessage)}
    forcedMessage={forcedMessage}
    invalidMessage={numberMessage(value)}
    onChange={onChange}
    onSubmit={onSubmit}
    InputRightComponent={
      <View>
        <View style={isCardScannerSupported && styles.aboveScan}>
          <BrandMark type={validator.getType(value)} />
        </View>
        {isCardScannerSupported && (
          <ButtonSmall
            onPress={() => {
              // The button stays visible while loading, so the press has to be dropped here.
              if (isLoading) return;
              onScan();
              reportPress(AppTexts.ICC_ScanButton);
            }}
          >
            {AppTexts.ICC_ScanButton}
          </ButtonSmall>
        )}
      </View>
    }
  />
);

/**
 * `aboveScan` takes the mark out of the layout and sets it on top of the button, which alone then
 * gives the column its height. Without a scanner the mark stands in the normal flow.
 */
const styles = StyleSheet.create({
  aboveScan: { position: 'absolute', right: 0, bottom: '100%' },
  anyBrand: { opacity: 0.25 },
});
