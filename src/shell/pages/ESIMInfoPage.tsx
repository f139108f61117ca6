/*
 * Lays out fixed advice on using an eSIM as the main number, the second one or a mix, with a card
 * for each case. Under the cards, a button leads to the chat for those who are still unsure. Both
 * the button and the close control leave this page.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { useAppNavigation } from '../../base/routeParams';
import { openHelp } from '../../stores/EventBus';
import { ButtonRounded } from '../../ui/buttons/ButtonRounded';
import { Card } from '../../ui/cards/Card';
import { CardTextItem } from '../../ui/cards/CardTextItem';
import { TextFooter } from '../../ui/footers/TextFooter';
import { ComponentLayout } from '../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { NavBarLayout } from '../../ui/frames/NavBarLayout';

/**
 * Pairs of a question and its answer, drawn in this order. The question is also the key of its
 * card, so no two may be the same.
 */
const advice = [
  [
    'Is this the main number you will use for everyone to reach you on?',
    'Set this up as your primary number for calls, messages and mobile data.',
  ],
  [
    'Are you using a different number as your main line, but have this number for other circumstances?',
    'Set this up as your secondary number for calls, messages and mobile data.',
  ],
  [
    'Need a combination of the two?',
    'Customise which number is used for calls, messages and data by changing the labels as you go through setup.',
  ],
];

/** Helps to choose how the phone uses an eSIM. */
export function ESIMInfoPage() {
  const navigation = useAppNavigation();
  // Going back comes first, so that it removes this page and not something that openHelp may put
  // on top.
  const openChat = () => {
    navigation.goBack();
    openHelp();
  };
  // The layout's own button is turned off, because the chat button has to follow the footer text
  // as part of the content.
  return (
    <ModalLayout testID="esim-info" onClose={() => navigation.goBack()}>
      <NavBarLayout>
        <ComponentLayout
          title={AppTexts.ESIP_Title}
          enforceTitleMinimumHeight={false}
          marginTop={20}
          showButton={false}
        >
          {advice.map(([question, answer]) => (
            <Card key={question}>
              <CardTextItem isBold text={question} style={styles.row} />
              <CardTextItem text={answer} style={styles.row} />
            </Card>
          ))}
          <TextFooter style={styles.footer}>Still not too sure how you want to set up your eSIM?</TextFooter>
          <ButtonRounded onPress={openChat}>Chat to us</ButtonRounded>
        </ComponentLayout>
      </NavBarLayout>
    </ModalLayout>
  );
}

/**
 * A minimum of 0 lets the text alone set the height of a row.
 */
const styles = StyleSheet.create({
  row: { minHeight: 0 },
  footer: { marginBottom: 15 },
});
