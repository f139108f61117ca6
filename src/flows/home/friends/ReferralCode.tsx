/*
 * Shows the code as selectable text beside a button that copies it. A press writes the code to the
 * clipboard, switches the button's label to its copied wording, reports the copy and switches the
 * label back after three seconds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { copyText } from '../../../native/clipboard';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { useLater } from '../../../ui/hooks/useLater';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** The customer's code, to be copied. */
export function ReferralCode({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false);
  const later = useLater();

  // What follows the await runs only once the clipboard has the code. A failed write rejects, the
  // button's empty catch absorbs it, and the label stays as it was, so it doesn't claim a copy
  // that never happened.
  async function copy() {
    await copyText(code);
    setIsCopied(true);
    Actioner.trigger(keyDefs.COPY_RAFCODE);
    later(() => setIsCopied(false), 3000);
  }
  return (
    <View style={styles.row}>
      <StyledText selectable maxFontSizeMultiplier={1.4} style={styles.code}>
        {code}
      </StyledText>
      <TouchableOpacityActionWrapper hitSlop={12} onPress={() => void copy().catch(() => {})} style={styles.button}>
        <LiveRegion>
          <StyledText style={styles.label}>{isCopied ? AppTexts.RFP_Copied : AppTexts.RFP_Copy}</StyledText>
        </LiveRegion>
      </TouchableOpacityActionWrapper>
    </View>
  );
}

/**
 * The code may shrink, so a long one wraps instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  code: { flexShrink: 1, fontFamily: Fonts.Euclid_SemiBold, fontSize: 28, lineHeight: 36, color: Colors.BLACK },
  button: {
    minHeight: 24,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: Colors.PINK_DARK,
  },
  label: { ...TextStyles.fine, fontFamily: Fonts.Euclid_SemiBold },
});
