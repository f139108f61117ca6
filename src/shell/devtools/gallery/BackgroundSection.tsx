/*
 * Lets a tester move the background between its named positions and switch its colour, with the
 * logo drawn on top. Pressing a name stores a position or colour in state, and Background receives
 * both on the next render. A second specimen shows the framed image by itself.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnimatedLogo } from '../../../ui/background/AnimatedLogo';
import { Background } from '../../../ui/background/Background';
import { BackgroundFramedImage } from '../../../ui/background/BackgroundFramedImage';
import { BackgroundColorEnum, BackgroundPositionEnum } from '../../../ui/background/positions';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { Specimen } from './Specimen';

/**
 * Pairs of name and value: the name becomes the label and React key, the value goes to Background.
 */
const positions = Object.entries(BackgroundPositionEnum);

export function BackgroundSection() {
  const [color, setColor] = useState<1 | 2>(BackgroundColorEnum.SALMON);
  // The type picks the value half of a pair, so only positions from the enum can be stored.
  const [position, setPosition] = useState<(typeof positions)[number][1]>(BackgroundPositionEnum.HOME);
  const { SALMON, GREEN } = BackgroundColorEnum;
  return (
    <>
      <Specimen label="Press a place, or the colour">
        <View style={styles.names}>
          {positions.map(([name, value]) => (
            <Text key={name} style={styles.name} onPress={() => setPosition(value)}>
              {name.toLowerCase().replace('_', ' ')}
            </Text>
          ))}
          <Text style={styles.name} onPress={() => setColor(color === SALMON ? GREEN : SALMON)}>
            {color === SALMON ? 'salmon' : 'green'}
          </Text>
        </View>
        <View style={styles.screen}>
          <Background position={position} color={color} />
          <AnimatedLogo />
        </View>
      </Specimen>
      <Specimen label="BackgroundFramedImage">
        <View style={styles.picture}>
          <BackgroundFramedImage imageBackgroundColor={Colors.SALMON} backgroundColor={Colors.PINK} />
        </View>
      </Specimen>
    </>
  );
}

/**
 * The screen box clips whatever the background draws beyond its 480 points. The picture takes half
 * the screen height less 50, so 350 on a screen 800 high.
 */
const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 27, paddingVertical: 8 },
  name: { fontFamily: Fonts.Euclid_Medium, fontSize: 13, color: Colors.BLACK, textDecorationLine: 'underline' },
  screen: { height: 480, overflow: 'hidden' },
  picture: { height: AppDimensions.SCREEN_HEIGHT / 2 - 50 },
});
