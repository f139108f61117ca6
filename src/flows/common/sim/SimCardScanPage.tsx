/*
 * Shows the live camera under a mask and takes the first barcode it reads to the page where the
 * number is entered; a button leads there without one. The camera is mounted only while the
 * permission is granted and the page has the focus, whereas the mask needs just the permission.
 * The title measures where it ends and the mask is told so. If the permission is blocked, a way to
 * the phone's settings appears, and the button for manual input is there whatever the permission.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { Camera } from '../../../native/camera';
import { openSettings } from '../../../native/links';
import { useAnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { IconFont } from '../../../ui/icons/IconFont';
import { PageTitle } from '../../../ui/text/PageTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { ScanMask } from './ScanMask';
import { useCameraPermission } from './useCameraPermission';

/** Reads the number of a SIM from its barcode. */
export function SimCardScanPage() {
  const navigation = useAppNavigation();
  const { onSubmit, retail = false, from = null } = useRouteParams<'SimCardScanPage'>();
  const logFormStep = useAnalyticsContext((analytics) => analytics.logFormStep);
  const permission = useCameraPermission();
  const isInFront = useIsFocused();
  // A ref and not state, because a second barcode can arrive before the next render and must see
  // the change at once.
  const hasLeft = useRef(false);
  // Zero until the title has been laid out; its layout event then sets the lower edge, for example
  // 100 + 80 = 180.
  const [textEnd, setTextEnd] = useState(0);
  // Losing the focus clears the mark, so that a customer who returns can scan again. The same
  // render takes the camera away, which leaves nothing to scan in between.
  if (!isInFront) hasLeft.current = false;

  // Only the retail way is logged as a form step; otherwise the callback ends at the false value.
  useOnOpen(() => retail && logFormStep(FormsNamesEnum.APP_ACTIVATE_RETAIL_SIM, 'Scan your SIM'));

  /** The camera reads the same barcode many times a second: the first one counts. */
  function openInput(barcode?: string) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    const page = from === 'BuyFlow' ? 'BuySimCardInputPage' : 'SimCardInputPage';
    // Without a barcode the spread adds nothing, so the key is absent and not undefined. The value
    // of from isn't passed on, since the choice of the page already holds it.
    navigation.navigate(page, { ...(barcode && { barcode }), onSubmit, retail });
  }

  return (
    <View testID="sim-card-scan" style={styles.page}>
      {permission === 'granted' && isInFront && <Camera style={styles.camera} onBarcode={openInput} />}
      {permission === 'granted' && <ScanMask textEnd={textEnd} />}
      <TouchableOpacityActionWrapper
        testID="sim-card-scan-info"
        activeOpacity={0.8}
        onPress={() => navigation.navigate('SimCardInfoPage')}
        onLayout={({ nativeEvent: { layout } }) => setTextEnd(layout.y + layout.height)}
        style={styles.title}
      >
        <PageTitle title={retail ? AppTexts.SCSP_Title_Retail : AppTexts.SCSP_Title} enforceMinimumHeight={false}>
          <StyledText style={styles.subtitle}>
            {retail ? AppTexts.SCSP_Subtitle_Retail : AppTexts.SCSP_Subtitle}{' '}
            <IconFont iconRef="info_baseline" size={Platform.select({ android: 12, default: 14 })} />
          </StyledText>
        </PageTitle>
      </TouchableOpacityActionWrapper>
      {permission === 'blocked' && (
        <TouchableOpacityActionWrapper testID="sim-card-scan-settings" onPress={openSettings} style={styles.settings}>
          <StyledText style={styles.settingsText}>{AppTexts.SCSP_NoPermission}</StyledText>
        </TouchableOpacityActionWrapper>
      )}
      <View style={styles.button}>
        <ButtonRounded testID="sim-card-scan-manual" onPress={() => openInput()}>
          {AppTexts.SCSP_ManualButton}
        </ButtonRounded>
      </View>
    </View>
  );
}

const { FULL_HEIGHT, BOTTOM_INSET, TOP_INSET, NAVBAR_HEIGHT } = AppDimensions;

/**
 * The camera ends above the bottom inset, and the button floats 45 above it: with an inset of 34
 * it sits 79 from the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.SALMON },
  camera: { position: 'absolute', top: 0, width: '100%', height: FULL_HEIGHT - BOTTOM_INSET },
  title: { marginTop: TOP_INSET + NAVBAR_HEIGHT },
  subtitle: TextStyles.large,
  settings: { position: 'absolute', top: '45%', alignSelf: 'center', padding: 16 },
  settingsText: { ...TextStyles.large, textAlign: 'center' },
  button: { position: 'absolute', bottom: BOTTOM_INSET + 45, alignSelf: 'center' },
});
