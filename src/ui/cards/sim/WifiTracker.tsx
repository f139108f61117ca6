/*
 * Shows a card with an icon, a title and a line of text that change as the phone joins or leaves
 * Wi-Fi. The state comes from `useIsOnWifi` alone, and a spinner fills the card until that hook
 * has a value.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { Spinner } from '../../../ui/icons/Spinner';
import { LiveRegion } from '../../text/LiveRegion';
import { StyledText } from '../../text/StyledText';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { CardLineItem } from '../CardLineItem';
import { useIsOnWifi } from './useIsOnWifi';

type Props = { testID?: string; disableBoundingBox?: boolean };

/**
 * The two texts are read once, when the module loads, and not on each render.
 */
const online = { iconRef: 'wifi-on', title: AppTexts.WT_Title_online, text: AppTexts.WT_Subtitle_online };
const offline = { iconRef: 'wifi-off', title: AppTexts.WT_Title_offline, text: AppTexts.WT_Subtitle_offline };

/** Reminds the customer to stay on Wi-Fi while an eSIM is set up. */
export function WifiTracker({ testID = 'wifiTracker', disableBoundingBox }: Props) {
  const isOnWifi = useIsOnWifi();
  // Undefined also picks `offline` here, but that is never drawn: the check for undefined below
  // puts the spinner in its place. Keep that check strict, or a phone that is really offline would
  // show the spinner for good.
  const { iconRef, title, text } = isOnWifi ? online : offline;
  return (
    <Card testID={testID} disableBoundingBox={disableBoundingBox}>
      {isOnWifi === undefined ? (
        <Spinner color={Colors.BLACK} style={styles.spinner} />
      ) : (
        <LiveRegion style={styles.state}>
          <CardLineItem iconRef={iconRef} label={title} style={styles.title} />
          <StyledText style={styles.text}>{text}</StyledText>
        </LiveRegion>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  spinner: { alignSelf: 'flex-end', marginTop: 10, marginRight: 27, marginBottom: 10, opacity: 0.7 },
  state: { width: '100%' },
  title: { marginTop: -5 },
  text: {
    marginBottom: 8,
    paddingHorizontal: 18,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    color: Colors.BLACK,
  },
});
