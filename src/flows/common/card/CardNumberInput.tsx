import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { isCardScannerSupported } from '../../../native/cardScanner';
import { ButtonSmall } from '../../../ui/buttons/ButtonSmall';
import { reportPress } from '../../../ui/buttons/reportPress';
import { type InputHandle, InputText } from '../../../ui/fields/InputText';
import { IconFont } from '../../../ui/icons/IconFont';
import { Picture } from '../../../ui/pictures/Picture';
import { numberMessage, validator } from './cardRules';

type Props = {
  ref?: Ref<InputHandle>;
  testID?: string;
  value: string;
  isLoading: boolean;
  forcedMessage?: string | null;
  onChange(number: string): void;
  onSubmit(): void;
  onScan(): void;
};

const SIZE = 36;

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
  onChange,
  onSubmit,
  onScan,
}: Props) => (
  <InputText
    ref={ref}
    testID={testID}
    takesFocus={false}
    label={AppTexts.ICC_NumberLabel}
    placeholder={AppTexts.ICC_NumberPlaceholder}
    value={value}
    mask={validator.getMask(value)}
    maskFor={(typed) => validator.getMask(typed)}
    isMasked
    keyboardType="number-pad"
    autoCompleteType="cc-number"
    isValid={validator.isValid(value) && !forcedMessage}
    forcedMessage={forcedMessage}
    invalidMessage={numberMessage(value)}
    onChange={onChange}
    onSubmit={onSubmit}
    InputRightComponent={
      <View style={styles.right}>
        <BrandMark type={validator.getType(value)} />
        {isCardScannerSupported && (
          <ButtonSmall
            onPress={() => {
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

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  anyBrand: { opacity: 0.25 },
});
