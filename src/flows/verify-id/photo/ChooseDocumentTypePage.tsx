/*
 * Asks which kind of document will be photographed and keeps the answer in the store's
 * `manualUpload`. The page has no state of its own: `choose` writes the type, the subscription
 * reads it back, and the radio buttons are drawn from that. `TakePhotoPage` later adds the picture
 * to the same record.
 */
import { StyleSheet, View } from 'react-native';
import { GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { getSourceGroupNiceName } from '../../../models/SDKModels';
import { GreenIdContext, useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Checkbox } from '../../../ui/fields/Checkbox';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { PageTitle } from '../../../ui/text/PageTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';

const { LICENCE, MEDICARE, PASSPORT, VISA } = GreenIdSourceGroupEnum;

/**
 * Copies the other fields along, so going back to change LICENCE to PASSPORT keeps a photo that
 * was already taken.
 */
function choose(type: string) {
  // Reads the store at the moment of the call, not from a render, so that newer fields aren't
  // overwritten with older ones.
  const { manualUpload, setManualUpload } = GreenIdContext.getState();
  setManualUpload({ ...manualUpload, type });
}

/** Which document staff will see on the photo. */
export function ChooseDocumentTypePage() {
  const navigation = useAppNavigation();
  // An empty type counts as LICENCE, so a fresh form opens with a choice already marked.
  const chosen = useGreenIdContext((check) => check.manualUpload.type) || LICENCE;
  // The fallback above is only displayed. Writing it on opening means that a customer who goes on
  // without touching a radio button has LICENCE stored, not an empty type. A type chosen earlier
  // is written back unchanged.
  useOnOpen(() => choose(chosen));

  // On a change of type only the newly chosen radio button may animate; the one it replaces has
  // its animation disabled in the same render.
  return (
    <>
      <ScrollLayout insetForFixedNavBar backgroundColor={Colors.PINK_DARK}>
        <PageTitle title={AppTexts.MUCYTOIP_Title} subtitle={AppTexts.MUCYTOIP_Subtitle} />
        <StyledText role="heading" style={styles.heading}>
          {AppTexts.MUCYTOIP_ChoiceTitle}
        </StyledText>
        <View role="radiogroup" style={styles.choices}>
          {[LICENCE, MEDICARE, PASSPORT, VISA].map((type) => (
            <Checkbox
              key={type}
              testID="review"
              accessibilityRole="radio"
              checked={type === chosen}
              disableAnimation={type !== chosen}
              labelStyle={TextStyles.body}
              onPress={() => choose(type)}
            >
              {getSourceGroupNiceName(type)}
            </Checkbox>
          ))}
        </View>
        <ButtonRounded
          testID="choose-manual-upload-primary"
          theme="black"
          onPress={() => navigation.navigate('TakePhotoPage')}
        >
          {AppTexts.MUCYTOIP_NextButton}
        </ButtonRounded>
      </ScrollLayout>
      <NavBarPage navigation={navigation} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { ...TextStyles.heading, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  choices: { marginTop: 8, marginBottom: 20, gap: 6 },
});
