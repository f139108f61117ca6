/*
 * Shows the cards about points, donations and commitments, with points put into the ServiceContext
 * for them. OnPage supplies the stores and a navigation that goes nowhere; the same navigation is
 * also handed to CardDonateData as a prop.
 */
import { AppTexts } from '../../../base/AppTexts';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { CardCommitment } from '../../../ui/cards/impact/CardCommitment';
import { CardDonateData } from '../../../ui/cards/impact/CardDonateData';
import { CardDonateInfo } from '../../../ui/cards/impact/CardDonateInfo';
import { CardImpactStats } from '../../../ui/cards/impact/CardImpactStats';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { navigation, OnPage } from './OnPage';
import { Specimen } from './Specimen';

export function ImpactCardsSection() {
  // Neither figure is passed to a card as a prop, so they have to be in the store: 20 points held
  // and 3 donated. Both are above zero, so the cards have amounts to show.
  useOnOpen(() => ServiceContext.setState({ loyaltyPoints: 20, donatedPoints: 3 }));
  return (
    <OnPage>
      <Specimen label="CardImpactStats">
        <CardImpactStats title={AppTexts.THP_ImpactTitle} text="You’re growing a grove!" totalNumber={2500000} />
      </Specimen>
      <Specimen label="CardDonateData, and while it leads nowhere">
        <CardDonateData navigation={navigation} />
        <CardDonateData navigation={navigation} disabled />
      </Specimen>
      <Specimen label="CardDonateInfo">
        <CardDonateInfo />
      </Specimen>
      <Specimen label="CardCommitment: with its picture, without">
        <CardCommitment imageURL="/pictures/grove.png" title="A million trees" subtitle="And many more to come" />
        <CardCommitment title="Clean energy" />
      </Specimen>
    </OnPage>
  );
}
