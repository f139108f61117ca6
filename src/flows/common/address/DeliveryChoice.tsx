/*
 * Offers two cards: one runs onUseHome at once, the other opens the address look-up with onChoose
 * as the receiver of whatever address is found or typed there.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { Address } from '../../../models/SDKModels';
import { CardOption } from '../../../ui/cards/CardOption';

type Props = {
  /** The home address as one line. */
  home?: string;
  onUseHome(): void;
  onChoose(address: Address): void;
  /** Before the look-up opens. */
  onLookUp?(): void;
};

/** The SIM goes home, or somewhere else. */
export function DeliveryChoice({ home, onUseHome, onChoose, onLookUp }: Props) {
  const navigation = useAppNavigation();
  // Nothing waits for onLookUp, so it should do its work synchronously. As popOnDone isn't passed,
  // the look-up takes its default and closes itself before onChoose gets a found address.
  function lookUp() {
    onLookUp?.();
    navigation.navigate('AddressLookupPage', {
      placeholder: AppTexts.BDAP_LookupPlaceholder,
      showBusinessName: true,
      onDone: onChoose,
    });
  }
  return (
    <>
      <CardOption
        testID="delivery-home"
        title={AppTexts.BDAP_SameTitle}
        text={home}
        buttonLabel={AppTexts.BDAP_SameButton}
        ctaText={AppTexts.BDAP_SameTitle}
        onPress={onUseHome}
      />
      <CardOption
        testID="delivery-elsewhere"
        title={AppTexts.BDAP_DifferentTitle}
        text={AppTexts.BDAP_DifferentText}
        buttonLabel={AppTexts.BDAP_DifferentButton}
        onPress={lookUp}
      />
    </>
  );
}
