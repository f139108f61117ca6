/*
 * Shows the stored photo in the window of `PhotoLayout`, asks for consent and opens the page that
 * sends it. The picture comes from the store as base64, while the route carries only `isWide` and
 * an optional `onSubmit`. The upload itself starts when `ManualUploadVerifyingPage` opens.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Checkbox, type CheckboxHandle } from '../../../ui/fields/Checkbox';
import { Colors } from '../../../ui/theme/Colors';
import { PhotoLayout } from './PhotoLayout';

/** Shows the photo once more before staff get it. */
export function ConfirmPhotoPage() {
  const navigation = useAppNavigation();
  // `isWide` has to agree with the photo: a wide one is shown whole inside the window, any other
  // covers its frame and loses what hangs over. Left out, it counts as not wide.
  const { onSubmit, isWide } = useRouteParams<'ConfirmPhotoPage'>();
  const photo = useGreenIdContext((check) => check.manualUpload.data);
  const [isAgreed, setIsAgreed] = useState(false);
  const consent = useRef<CheckboxHandle>(null);

  function upload() {
    // Comes before the consent, so a caller with its own `onSubmit` gets the press whether or not
    // the box is ticked.
    if (onSubmit) return onSubmit();
    if (!isAgreed) return consent.current?.demand();
    // Passes no `forcedStatus`, since a known one would make the next page show its verdict
    // without sending the photo.
    navigation.navigate('ManualUploadStack', { screen: 'ManualUploadVerifyingPage' });
  }

  return (
    <PhotoLayout
      title={AppTexts.MUCPP_Title}
      subtitle={AppTexts.MUCPP_Subtitle}
      color={Colors.BLACK}
      backgroundColor={Colors.PINK_DARK}
      maskColor={Colors.PINK_DARK}
      picture={
        photo && (
          <Image
            source={{ uri: `data:image/jpeg;base64,${photo}` }}
            resizeMode={isWide ? 'contain' : 'cover'}
            style={StyleSheet.absoluteFill}
          />
        )
      }
      isWide={isWide}
    >
      <Checkbox
        ref={consent}
        testID="review"
        checked={isAgreed}
        maxFontSizeMultiplier={2}
        onPress={() => setIsAgreed(!isAgreed)}
      >
        {AppTexts.MUCPP_Consent}
      </Checkbox>
      {/* A photo that was sent is gone: who comes back here can only take another. */}
      <ButtonRounded disabled={!photo} onPress={upload}>
        {AppTexts.MUCPP_NextButton}
      </ButtonRounded>
    </PhotoLayout>
  );
}
