/*
 * Shows the confirmation code of the order with a button to copy it, then starts the installation.
 * ESIMProcessingPage opens this page when the code has to be seen first, and this page opens a
 * second ESIMProcessingPage on top.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { copyText } from '../../../native/clipboard';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { useLater } from '../../../ui/hooks/useLater';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** Android: the code that the phone is going to ask for. */
export function ESIMConfirmationCodePage() {
  const navigation = useAppNavigation();
  // Selected from the store, so the page follows when the order changes.
  const code = useOrderContext(({ order }) => order.simCardDetails?.esimConfirmationCode ?? '');
  const [isCopied, setIsCopied] = useState(false);
  const later = useLater();

  function copy() {
    void copyText(code);
    // A tap while the label says that it is copied copies again but starts no second timer. With
    // taps at 0 and 2000 ms, the label changes back at 3000 ms, counted from the first.
    if (isCopied) return;
    setIsCopied(true);
    later(() => setIsCopied(false), 3000);
  }

  // The primary button pushes, since a processing page already lies below and a new one has to
  // run. It reads forceSetup as the code having been seen, without which it could lead back here.
  // Closing leaves the whole stack.
  return (
    <ModalPage
      iconRef={AppTexts.ECCP_Icon}
      title={AppTexts.ECCP_Title}
      subtitle={AppTexts.ECCP_Subtitle}
      extra={
        <View style={styles.code}>
          <StyledText style={styles.digits}>{code}</StyledText>
          <TouchableOpacityActionWrapper testID="copy-code" hitSlop={15} onPress={copy} style={styles.badge}>
            <StyledText style={styles.label}>{isCopied ? AppTexts.RFP_Copied : AppTexts.RFP_Copy}</StyledText>
          </TouchableOpacityActionWrapper>
        </View>
      }
      primaryButton={AppTexts.ECCP_PrimaryButton}
      onPrimaryAction={() => navigation.push('ESIMProcessingPage', { forceSetup: true })}
      onClose={() => navigation.getParent()?.goBack()}
    />
  );
}

const styles = StyleSheet.create({
  code: { marginTop: 20, alignItems: 'center', gap: 8 },
  digits: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 45, lineHeight: 54, color: Colors.BLACK },
  badge: {
    minHeight: 24,
    paddingHorizontal: 10,
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.SALMON,
  },
  label: { ...TextStyles.fine, fontFamily: Fonts.Euclid_SemiBold },
});
