/*
 * Shows the version as small, faint text and counts the presses on it to open a page of device
 * data.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity } from 'react-native';
import { NavigationService } from '../../base/NavigationService';
import { version } from '../../client/appInfo';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

type Props = { testID?: string; style?: StyleProp<TextStyle>; disableBoundingBox?: boolean };

const TAPS = 5;

/** The app's version at the foot of a page. Five taps open what support asks for: the device's data. */
export function AppVersion({ testID = 'textTitle', style, disableBoundingBox }: Props) {
  // A ref keeps the count between renders without causing one, as no tap changes what is drawn.
  const taps = useRef(0);
  const tap = () => {
    // Runs 1, 2, 3, 4, 0, so the fifth tap navigates and leaves the count ready for the next five.
    // There is no time limit: slow taps add up for as long as the component stays mounted.
    taps.current = (taps.current + 1) % TAPS;
    if (taps.current === 0) NavigationService.navigate('DeviceInfoPage');
  };
  return (
    <BoundingBox disableBoundingBox={disableBoundingBox} paddingVertical={10} paddingHorizontal={36}>
      <TouchableOpacity activeOpacity={0.5} onPress={tap} style={styles.area}>
        <Text testID={testID} style={[styles.text, style]}>
          {version()}
        </Text>
      </TouchableOpacity>
    </BoundingBox>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', minHeight: 24, justifyContent: 'flex-end' },
  text: {
    marginTop: 20,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 10,
    textAlign: 'center',
    color: Colors.BLACK,
    opacity: 0.3,
  },
});
