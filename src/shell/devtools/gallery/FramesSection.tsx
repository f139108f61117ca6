/*
 * Shows two full-page layouts inside the scrolling gallery, each confined to a box as high as a
 * small screen. The first stacks a Background, a NavBarPage and a ComponentLayout as a real page
 * would; the second fills a ModalLayout with an icon and two texts.
 */
import { StyleSheet, View } from 'react-native';
import { Background } from '../../../ui/background/Background';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { ShapedIcon } from '../../../ui/icons/ShapedIcon';
import { TextSubtitle } from '../../../ui/text/TextSubtitle';
import { TextTitle } from '../../../ui/text/TextTitle';
import { Specimen } from './Specimen';

/**
 * Has goBack and nothing else, so a bar that called another navigation method here would throw.
 */
const navigation = { goBack() {} };

/**
 * Neither goBack nor onClose changes anything, so both layouts stay in view however often they are
 * pressed.
 */
export function FramesSection() {
  return (
    <>
      <Specimen label="ComponentLayout under a NavBarPage, over the Background">
        <View style={styles.screen}>
          <Background position={BackgroundPositionEnum.NORMAL_FIELD} />
          <NavBarPage navigation={navigation} title="Your details" />
          <View style={styles.belowBar}>
            <ComponentLayout
              title="What's your name?"
              subtitle="As it stands on your <b>identity document</b>."
              footer="We need it to register your service."
              buttonLabel="Next"
            />
          </View>
        </View>
      </Specimen>
      <Specimen label="ModalLayout">
        <View style={styles.screen}>
          <ModalLayout theme="pink" navBarTitle="Change plan" onClose={() => {}} paddingTop={100}>
            <ShapedIcon iconRef="sale" />
            <TextTitle align="center">Your plan has changed</TextTitle>
            <TextSubtitle align="center">It starts with your next renewal.</TextSubtitle>
          </ModalLayout>
        </View>
      </Specimen>
    </>
  );
}

/**
 * The fixed height is needed because a ScrollView sets no height for its content, and belowBar's
 * flex of 1 would have nothing to fill. Hidden overflow keeps a layout from painting over the next
 * specimen.
 */
const styles = StyleSheet.create({
  screen: { height: 640, overflow: 'hidden' },
  belowBar: { flex: 1, paddingTop: 46 },
});
