/*
 * Lays out the button components in their various states, so they can be compared on one page. The
 * specimens are static apart from BusyButton, which keeps its own loading state and changes it
 * when pressed. Themed buttons come from the list of available themes, so a theme added there
 * appears here as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';
import { ButtonIcon } from '../../../ui/buttons/ButtonIcon';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { ButtonSmall } from '../../../ui/buttons/ButtonSmall';
import { IconLink } from '../../../ui/buttons/IconLink';
import { TouchableIcon } from '../../../ui/buttons/TouchableIcon';
import { availableThemes } from '../../../ui/theme/Themes';
import { Specimen } from './Specimen';

/**
 * Given to buttons that should look and feel pressable without having any effect.
 */
const nothing = () => {};

/** Shows its spinner for two seconds, as a button does that waits for the back end. */
function BusyButton() {
  const [isLoading, setIsLoading] = useState(false);
  // There is no guard against a second call here. Were press called again after 1.5 seconds, the
  // first timer would still end the spinner at 2 seconds, half a second into the second wait.
  const press = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 2000);
  };
  return (
    <ButtonRounded isLoading={isLoading} onPress={press}>
      Press me
    </ButtonRounded>
  );
}

export function ButtonsSection() {
  // Several labels name the states in the order in which the buttons follow, such as ready, busy,
  // disabled, frozen, so reordering the buttons means rewording the label. The theme name serves
  // as key, prop and caption at once, and must therefore be unique in the list.
  return (
    <>
      <Specimen label="ButtonRounded: works for two seconds, busy, off">
        <BusyButton />
        <ButtonRounded isLoading>Next</ButtonRounded>
        <ButtonRounded disabled>Next</ButtonRounded>
      </Specimen>
      <Specimen label="Outlined, and busy">
        <ButtonRounded variant="outlined" onPress={nothing}>
          Not now
        </ButtonRounded>
        <ButtonRounded variant="outlined" isLoading>
          Not now
        </ButtonRounded>
      </Specimen>
      <Specimen label="A long label, and as wide as the label needs">
        <ButtonRounded onPress={nothing}>Yes, take my number along with me</ButtonRounded>
        <ButtonRounded autoWidth useMinWidth onPress={nothing}>
          Go
        </ButtonRounded>
      </Specimen>
      <Specimen label="In each theme">
        <View style={styles.row}>
          {availableThemes.map((theme) => (
            <ButtonRounded key={theme} theme={theme} autoWidth disableBoundingBox onPress={nothing}>
              {theme}
            </ButtonRounded>
          ))}
        </View>
      </Specimen>
      <Specimen label="ButtonIcon: ready, busy, disabled, frozen">
        <View style={styles.row}>
          <ButtonIcon iconRef="back" accessibilityLabel="Next" disableBoundingBox onPress={nothing} />
          <ButtonIcon iconRef="back" disableBoundingBox isLoading />
          <ButtonIcon iconRef="back" disableBoundingBox isDisabled />
          <ButtonIcon iconRef="info" disableBoundingBox isFrozen theme="green_dark" />
        </View>
      </Specimen>
      <Specimen label="ButtonAction">
        <ButtonAction showSeparator onPress={nothing}>
          Terms and conditions
        </ButtonAction>
        <ButtonAction onPress={nothing}>
          Critical information summary of the plan that you are about to buy
        </ButtonAction>
      </Specimen>
      <Specimen label="IconLink and TouchableIcon, the last one off">
        <View style={styles.row}>
          <IconLink iconRef="chevron_left" onPress={nothing}>
            Back
          </IconLink>
          <IconLink iconRef="chevron_right" iconAlignment="right" onPress={nothing}>
            Skip
          </IconLink>
          <TouchableIcon iconRef="external_link" onPress={nothing} />
          <TouchableIcon iconRef="forward" disabled />
        </View>
      </Specimen>
      <Specimen label="ButtonSmall">
        <View style={styles.row}>
          <ButtonSmall onPress={nothing}>Track</ButtonSmall>
          <ButtonSmall iconRef="chevron_right" onPress={nothing}>
            On its way
          </ButtonSmall>
          <ButtonSmall success preIconRef="tick" onPress={nothing}>
            Delivered
          </ButtonSmall>
        </View>
      </Specimen>
    </>
  );
}

/**
 * The gap applies between neighbours and between wrapped lines. On a screen 390 wide the padding
 * leaves 336 points: two buttons of 160 take 332 with their gap, and a third moves to the next
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, paddingHorizontal: 27 },
});
