import { AppTexts } from '../../../base/AppTexts';
import { CardOption } from '../../../ui/cards/CardOption';
import { InputText } from '../../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'enforceTitleMinimumHeight'> & {
  /** The address as one line; empty until there is one. */
  value: string;
  placeholder: string;
  /** Opens the look-up. */
  onPress(): void;
  /** Goes on; possible only with an address. */
  onNext(): void;
};

/** Asks for the home address, or shows it with the way to change it. */
export const BuyAddressInput = ({ value, placeholder, onPress, onNext, title, ...layout }: Props) => (
  <ComponentLayout {...layout} title={title} onPress={() => value && onNext()}>
    {value ? (
      <CardOption
        testID="buy-address"
        title={title}
        text={value}
        buttonLabel={AppTexts.AD_EditButton}
        smallButton
        ctaText={AppTexts.AD_EditButton}
        onPress={onPress}
      />
    ) : (
      <InputText testID="buy-address-input" placeholder={placeholder} isDisabled onPress={onPress} />
    )}
  </ComponentLayout>
);
