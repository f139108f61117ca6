import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { IconFont } from '../../../ui/icons/IconFont';
import { Spinner } from '../../../ui/icons/Spinner';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  isLoading: boolean;
  hasError: boolean;
  /** What was loaded, drawn; nothing when there is none. */
  children?: ReactNode;
};

/** Content of the content service, or how things stand with it. What was there before a failure stays. */
export function ContentView({ isLoading, hasError, children }: Props) {
  if (isLoading) {
    return (
      <View role="status" style={styles.middle}>
        <Spinner size="large" color={Colors.BLACK} />
        <StyledText style={styles.text}>{AppTexts.LP_Loading}</StyledText>
      </View>
    );
  }
  if (children || !hasError) return children;
  return (
    <LiveRegion role="alert" style={styles.middle}>
      <IconFont iconRef="error" size={80} fineOn={Colors.PINK} />
      <StyledText style={styles.text}>{AppTexts.LP_ErrorMessage}</StyledText>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 27 },
  text: { ...TextStyles.body, textAlign: 'center' },
});
