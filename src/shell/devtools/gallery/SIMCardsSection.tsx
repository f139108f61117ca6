/*
 * Shows the cards that follow a SIM from order to activation, most of them driven by props alone.
 * OnPage wraps them for the stores and navigation that cards expect, and CardSIMType also takes
 * navigation as a prop. Related cards are repeated with one or two props changed, so that the
 * states can be compared.
 */
import { SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { CardManualUpload } from '../../../ui/cards/sim/CardManualUpload';
import { CardSIMType } from '../../../ui/cards/sim/CardSIMType';
import { CardSMS } from '../../../ui/cards/sim/CardSMS';
import { CardTracker } from '../../../ui/cards/sim/CardTracker';
import { CardWithProgress } from '../../../ui/cards/sim/CardWithProgress';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { navigation, OnPage } from './OnPage';
import { Specimen } from './Specimen';

const nothing = () => {};
/**
 * ESIM and PLASTIC choose the card's type below; the texts for a type are keyed separately, by
 * names such as ESIM and PHYSICAL in AppTexts.
 */
const { ESIM, PLASTIC } = SIMTypeEnum;
/**
 * Passed from status 1 on, as an order that hasn't been sent has nothing to track.
 */
const trackingUrl = 'https://post.example/track/1';

/**
 * CardTracker's status runs from 0, ordered, through 1, on its way, to 3, there; the SIM from a
 * shop has neither status nor date. CardWithProgress shows a spinner, or a progress of 70 with the
 * time left, or just '0h 00m' and a button once time is up. For isEsimSupported, null is a third
 * answer besides true and false: the phone hasn't said yet, so don't reduce it to a boolean.
 */
export function SIMCardsSection() {
  return (
    <OnPage>
      <Specimen label="CardTracker: ordered, on its way, there, from a shop, loading">
        <CardTracker status={0} date="12/10/2026" />
        <CardTracker status={1} date="12/10/2026" trackingUrl={trackingUrl} />
        <CardTracker status={3} date="12/10/2026" trackingUrl={trackingUrl} />
        <CardTracker title={null} simChannel="RETAIL" />
        <CardTracker status={2} isLoading />
      </Specimen>
      <Specimen label="WifiTracker">
        <WifiTracker />
      </Specimen>
      <Specimen label="CardWithProgress: while something runs, what is left of a time, too late">
        <CardWithProgress isSpinning title={AppTexts.THPNN_AIP_Title} text={AppTexts.THPNN_AIP_Text.ESIM} />
        <CardWithProgress
          progress={70}
          progressLabel="1h 24m"
          title={AppTexts.THPPN_PIP_Title}
          text={AppTexts.THPPN_PIP_Text}
          footer={AppTexts.THPPN_PIP_Footer.PHYSICAL}
        />
        <CardWithProgress progressLabel="0h 00m" title="Let’s talk" text="Your switch needs help." buttonLabel="Chat" />
      </Specimen>
      <Specimen label="CardSMS: with a subtitle, with a button">
        <CardSMS
          iconRef="comment"
          title={AppTexts.THPPN_SS_Title}
          subtitle="An SMS was sent to 0412 345 678"
          text={AppTexts.THPPN_SS_Text}
        />
        <CardSMS iconRef="comment" title={AppTexts.THPPN_ES2_Title} text={AppTexts.THPPN_ES2_Text} showButton />
      </Specimen>
      <Specimen label="CardSIMType: the phone can take an eSIM, can't, hasn't said; a SIM card">
        <CardSIMType type={ESIM} isEsimSupported navigation={navigation} />
        <CardSIMType type={ESIM} isEsimSupported={false} navigation={navigation} />
        <CardSIMType type={ESIM} isEsimSupported={null} navigation={navigation} />
        <CardSIMType type={PLASTIC} isEsimSupported navigation={navigation} />
      </Specimen>
      <Specimen label="CardManualUpload">
        <CardManualUpload onPress={nothing} />
      </Specimen>
    </OnPage>
  );
}
