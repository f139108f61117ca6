/*
 * Offers a button for each pairing of a Medicare source and a card type. A press saves the pair in
 * the shared document form and moves on to the card number.
 */
import {
  GreenIdMedicareCardTypeEnum as CardType,
  GreenIdMedicareCardTypeInfoEnum,
  GreenIdMedicareCardTypeNameEnum,
} from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { BubbleButton } from '../form/BubbleButton';
import { useDocument } from '../form/useDocument';
import { VerifyIdFieldLayout } from '../form/VerifyIdFieldLayout';
import { expiryOf } from './medicare';

/** Which Medicare card the customer holds. Each kind shows its expiry otherwise. */
export function ChooseCardPage() {
  const navigation = useAppNavigation();
  const { form, keep } = useDocument();
  const sources = useGreenIdContext((check) => check.sources.medicareSources);

  function choose(sourceId: string, cardType: CardType) {
    // An expiry entered earlier survives only if the new card type writes it in the same form;
    // otherwise it is emptied, so that it cannot be carried over to a card that expects another
    // form. Picking the same type again keeps it.
    const isSameForm = expiryOf(cardType) === expiryOf(form.cardType);
    keep({ sourceId, cardType, cardExpiry: isSameForm ? form.cardExpiry : '' });
    navigation.navigate('CardNumberPage');
  }

  // With two sources each card type appears twice, so the key joins both ids. Without sources
  // there are no buttons.
  return (
    <VerifyIdFieldLayout title={AppTexts.MCCCP_Title} subtitle={AppTexts.MCCCP_Subtitle}>
      {sources.flatMap(({ sourceId }) =>
        Object.values(CardType).map((cardType) => (
          <BubbleButton
            key={`${sourceId} ${cardType}`}
            text={GreenIdMedicareCardTypeInfoEnum[cardType]}
            onPress={() => choose(sourceId, cardType)}
          >
            {GreenIdMedicareCardTypeNameEnum[cardType]}
          </BubbleButton>
        )),
      )}
    </VerifyIdFieldLayout>
  );
}
