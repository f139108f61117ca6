/*
 * Shows the general-purpose cards in the states that their props select. Everything they display
 * arrives through props and children, so unlike the sections built on OnPage this one supplies no
 * stores or navigation. Optional props are left out on purpose in some specimens, since what a
 * card does without them is a state too: the first CardOption has no buttonLabel, and one
 * CardWithImage has no rows.
 */
import { Text } from 'react-native';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardOption } from '../../../ui/cards/CardOption';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardWithIcon } from '../../../ui/cards/CardWithIcon';
import { CardWithImage } from '../../../ui/cards/CardWithImage';
import { ChoosePlanCard } from '../../../ui/cards/ChoosePlanCard';
import { cardStyles } from '../../../ui/cards/cardStyles';
import { Specimen } from './Specimen';

/**
 * Given to the cards that should be pressable; those without it show the card with no handler.
 */
const nothing = () => {};

/**
 * Texts put into a card's slots, such as footerLeft and contentBeneathText, take their look from
 * cardStyles, as the card doesn't style a ready-made node. The busy CardOption sets
 * disableCardClick, which leaves its button as the one place to press. The last CardWithImage has
 * an empty data URL for its picture, so nothing is fetched, and alwaysShowImageSpace is what keeps
 * the place for it.
 */
export function OptionCardsSection() {
  return (
    <>
      <Specimen label="CardOption: with a glyph, a label, a small label">
        <CardOption
          title="Keep my number"
          text="Bring your current number with you. It only takes a few minutes."
          onPress={nothing}
        />
        <CardOption
          title="Express delivery"
          text="1 to 3 business days"
          buttonLabel="Choose"
          footerLeft={<Text style={cardStyles.strong}>$10</Text>}
          onSeeMorePress={nothing}
          onPress={nothing}
        />
        <CardOption
          title="Home address"
          text="Unit 4, 12 Harbour Street, Sydney NSW 2000"
          ctaText="Home address"
          buttonLabel="EDIT"
          smallButton
          onPress={nothing}
        />
      </Specimen>
      <Specimen label="Busy, with more to say, pressed only by its button">
        <CardOption
          title="Prepaid"
          text="You pay before you use it."
          contentBeneathText={<Text style={cardStyles.small}>Have your date of birth ready.</Text>}
          buttonLabel="Next"
          isLoading
          disableCardClick
        />
      </Specimen>
      <Specimen label="CardWithIcon: success, error, a glyph and a busy button">
        <CardWithIcon
          iconRef="success"
          title="You’re all set!"
          text="Your new number is <b>0412 345 678</b>."
          buttonLabel="Done"
        />
        <CardWithIcon iconRef="error" title="Something doesn’t match" text="Check what you told us." />
        <CardWithIcon iconRef="service" title="This takes longer than usual" buttonLabel="Chat to us" isLoading />
      </Specimen>
      <Specimen label="CardWithImage: with its rows, loading, no picture yet">
        <CardWithImage imageURL="/pictures/wallet.png">
          <CardLineItem isBold label="Your tarvel wallet" amount="$25" />
          <CardTextItem text="Give a friend $10, get $10 yourself." />
        </CardWithImage>
        <CardWithImage imageURL="/pictures/grove.png" isLoading />
        <CardWithImage imageURL="data:," alwaysShowImageSpace>
          <CardLineItem label="International Roaming" onPress={nothing} />
        </CardWithImage>
      </Specimen>
      <Specimen label="ChoosePlanCard: two touch">
        <ChoosePlanCard>
          <CardLineItem isBold label="40GB" amount="$35/mth" />
        </ChoosePlanCard>
        <ChoosePlanCard isLoading />
      </Specimen>
    </>
  );
}
