/*
 * Draws a failure notice with a button under it. The press goes straight to the caller's
 * `onPress`. No state is held here, so the notice stays until its parent stops rendering it, as
 * HistoryList does once `again` turns the load from failed to loading.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

/** Stands where records could not be read, with the way to ask for them again. */
export const LoadAgain = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.notice}>
    <LiveRegion role="alert">
      <StyledText style={styles.text}>Something went wrong.</StyledText>
    </LiveRegion>
    <ButtonRounded autoWidth disableBoundingBox onPress={onPress}>
      Try again
    </ButtonRounded>
  </View>
);

const styles = StyleSheet.create({
  notice: { width: '100%', padding: 20, gap: 14, alignItems: 'center' },
  text: { ...TextStyles.body, textAlign: 'center' },
});
