/*
 * Shows a full-screen modal that asks for the camera once it is up, and mounts the scanner only
 * after a grant. A blocked camera turns the instructions into a link to the settings. The sheet
 * never closes itself: it reports a number or an error, and its owner has to unmount it.
 */
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { CardScanner } from '../../../native/cardScanner';
import { openSettings } from '../../../native/links';
import { requestPermission } from '../../../native/permissions';
import type { PermissionStatus } from '../../../native/permissions/types';
import { TouchableIcon } from '../../../ui/buttons/TouchableIcon';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = { onNumber(number: string): void; onError(error: Error): void };

/** The camera over the whole screen, until it has read a card's number. */
export const CardScanSheet = ({ onNumber, onError }: Props) => {
  // Undefined until the answer is in. The guide and the usual instructions show meanwhile, without
  // a camera behind them.
  const [permission, setPermission] = useState<PermissionStatus>();
  const refuse = () => onError(new Error('The camera is not allowed'));
  /** Not before the sheet is up: the answer may close it, and iPhones ignore what closes a sheet that still slides in. */
  const askForCamera = () =>
    requestPermission('camera').then((status) => {
      // A request that fails altogether skips this handler and goes straight to `onError`, as the
      // second argument of `then`.
      setPermission(status);
      // "blocked" is left out because the sheet must stay to offer its link. A "denied" ends the
      // scan at once, since there is nothing to press.
      if (status !== 'granted' && status !== 'blocked') refuse();
    }, onError);
  // Serves the close icon and the modal's own close request, such as Android's back button, so
  // both end the scan as an error.
  const cancel = () => onError(new Error('The card scan was cancelled'));
  return (
    <Modal aria-label="Scan your card" animationType="slide" onShow={askForCamera} onRequestClose={cancel}>
      <View style={styles.screen}>
        {permission === 'granted' && (
          <CardScanner style={StyleSheet.absoluteFill} onNumber={onNumber} onError={onError} />
        )}
        <View style={styles.guide} />
        {permission === 'blocked' ? (
          <TouchableOpacityActionWrapper
            testID="card-scan-settings"
            accessibilityRole="link"
            onPress={() => {
              // The scan is given up before the settings open. Nothing here asks for the camera
              // again on return: that takes a new sheet.
              refuse();
              void openSettings();
            }}
          >
            <StyledText style={styles.instructions}>{AppTexts.SCSP_NoPermission}</StyledText>
          </TouchableOpacityActionWrapper>
        ) : (
          <StyledText style={styles.instructions}>{AppTexts.ICC_ScanInstructions}</StyledText>
        )}
        <TouchableIcon
          iconRef="close"
          accessibilityLabel="Close"
          size={30}
          color={Colors.WHITE}
          onPress={cancel}
          style={styles.close}
        />
      </View>
    </Modal>
  );
};

/**
 * Worked out once, when the module loads, so it doesn't follow a later change of the screen;
 * `maxWidth` catches that. The height follows from the ratio: a guide 317 wide is about 200 high.
 */
const GUIDE_WIDTH = AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.ACTUAL_BLACK },
  guide: {
    width: GUIDE_WIDTH,
    maxWidth: '90%', // of a phone that has been folded since the start
    aspectRatio: 1.586, // the shape of every card
    borderWidth: 3,
    borderRadius: 14,
    borderColor: Colors.SALMON,
    pointerEvents: 'none',
  },
  instructions: {
    marginTop: 24,
    ...TextStyles.large,
    fontFamily: Fonts.Euclid_Medium,
    textAlign: 'center',
    color: Colors.WHITE,
  },
  close: { position: 'absolute', top: AppDimensions.TOP_INSET + 12, left: 20 },
});
