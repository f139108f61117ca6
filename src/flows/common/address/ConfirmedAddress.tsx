import { AppTexts } from '../../../base/AppTexts';
import { CardOption } from '../../../ui/cards/CardOption';

/** The address that the SIM goes to, to be confirmed. */
export const ConfirmedAddress = ({ address, onConfirm }: { address?: string; onConfirm(): void }) => (
  <CardOption
    testID="delivery-confirm"
    title={AppTexts.BCDAP_ConfirmTitle}
    text={address}
    buttonLabel={AppTexts.BCDAP_ConfirmButton}
    ctaText={AppTexts.BCDAP_ConfirmTitle}
    onPress={onConfirm}
  />
);
