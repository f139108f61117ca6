/*
 * Lists the entered values of the current document and, once the customer has agreed, opens the
 * page that sends them. `useDocument` supplies the document and its form, and `document.review`
 * turns that form into rows. Nothing is sent from here: `verify` only passes on the document's
 * group, by which `VerifyingPage` picks the save method.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { Checkbox, type CheckboxHandle } from '../../../ui/fields/Checkbox';
import { Picture } from '../../../ui/pictures/Picture';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { useDocument } from './useDocument';
import { VerifyIdFieldLayout } from './VerifyIdFieldLayout';

/** Everything that was entered, to be compared with the document once more. Sending it costs an attempt. */
export function ReviewPage() {
  const navigation = useAppNavigation();
  const { document, form } = useDocument();
  // `rows` and `edit` are taken out so that only the remaining texts are spread into the layout. A
  // row with an empty value draws no line, so a middle name left blank doesn't appear.
  const { rows, edit, ...titles } = document.review;
  const [isAgreed, setIsAgreed] = useState(false);
  const consent = useRef<CheckboxHandle>(null);

  function verify() {
    // The button can be pressed without consent; the press then goes to the checkbox and ends
    // here.
    if (!isAgreed) return consent.current?.demand();
    // Names the outer stack, because the document's own stack declares a `VerifyingPage` too, and
    // the bare name would open that one.
    navigation.navigate('VerifyIdStack', { screen: 'VerifyingPage', params: { group: document.group } });
  }

  return (
    <VerifyIdFieldLayout testID="buy-firstname-page" {...titles} onSubmit={verify}>
      <Card>
        {rows(form).map(([label, value]) => value && <CardLineItem key={label} title={label} label={value} />)}
        <TouchableOpacityActionWrapper hitSlop={10} onPress={() => navigation.navigate(edit)} style={styles.edit}>
          <Picture name="pencil" size={20} />
          <StyledText style={styles.editLabel}>{AppTexts.DLRP_EditButton}</StyledText>
        </TouchableOpacityActionWrapper>
      </Card>
      <Checkbox ref={consent} testID="review" checked={isAgreed} onPress={() => setIsAgreed(!isAgreed)}>
        {AppTexts.DLRP_ConsentLabel}
      </Checkbox>
    </VerifyIdFieldLayout>
  );
}

const styles = StyleSheet.create({
  edit: { position: 'absolute', top: 16, right: 20, minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 4 },
  editLabel: TextStyles.smallStrong,
});
