/*
 * Shows the live camera behind the window of `PhotoLayout` and turns a press into a stored photo.
 * The permission decides what is drawn: camera and mask once granted, a link to the settings if
 * not, and neither while the answer is still out. The picture joins the type chosen before in
 * `manualUpload`, and then `ConfirmPhotoPage` opens and reads it from there.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { Camera } from '../../../native/camera';
import type { CameraHandle } from '../../../native/camera/types';
import { openSettings } from '../../../native/links';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { useRequest } from '../../../ui/hooks/useRequest';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { useCameraPermission } from '../../common/sim/useCameraPermission';
import { PhotoLayout } from './PhotoLayout';

const LIGHT = '#F1F1F1';

/** Photographs the document. */
export function TakePhotoPage() {
  const navigation = useAppNavigation();
  const permission = useCameraPermission();
  // The stack keeps this page mounted under `ConfirmPhotoPage`. Tying the camera to the focus
  // unmounts it there and mounts it anew on the way back.
  const isInFront = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const { isBusy, send } = useRequest();
  // Also false while `permission` is still empty. That is why the settings link checks
  // `permission` as well: otherwise it would flash up before the answer is known.
  const isAllowed = permission === 'granted';

  const takePhoto = () =>
    send(
      async () => camera.current?.takePhoto().catch(() => null), // the customer can press again
      (photo) => {
        // Empty after a failed shot, and also when no camera is mounted, as the optional call then
        // gives undefined. Either way the store and the page stay as they were.
        if (!photo) return;
        const { manualUpload, setManualUpload } = GreenIdContext.getState();
        const { uri, base64: data, isWide } = photo;
        setManualUpload({ ...manualUpload, uri, data, fileName: uri.slice(uri.lastIndexOf('/') + 1) });
        // Comes after the store is filled, since the next page disables its button without `data`.
        // `isWide` isn't stored, so it has to travel along.
        navigation.navigate('ConfirmPhotoPage', { isWide });
      },
    );

  return (
    <PhotoLayout
      title={AppTexts.MUTPP_Title}
      subtitle={AppTexts.MUTPP_Subtitle}
      color={LIGHT}
      backgroundColor={Colors.ACTUAL_BLACK}
      maskColor={isAllowed ? 'rgba(0, 0, 0, 0.85)' : undefined}
      picture={isAllowed && isInFront && <Camera ref={camera} style={StyleSheet.absoluteFill} />}
    >
      {permission && !isAllowed && (
        <TouchableOpacityActionWrapper testID="take-photo-settings" onPress={openSettings} style={styles.settings}>
          <StyledText style={styles.settingsText}>{AppTexts.MUTPP_NoPermission}</StyledText>
        </TouchableOpacityActionWrapper>
      )}
      <ButtonRounded theme="white" disabled={!isAllowed} isLoading={isBusy} onPress={takePhoto}>
        {AppTexts.MUTPP_ManualButton}
      </ButtonRounded>
    </PhotoLayout>
  );
}

const styles = StyleSheet.create({
  settings: { marginBottom: 60, padding: 16 },
  settingsText: { ...TextStyles.large, textAlign: 'center', color: LIGHT },
});
