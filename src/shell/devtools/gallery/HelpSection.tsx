/*
 * Shows the ways to reach help, and a modal filled with every kind of content it is given here.
 * The HelpWidget gets no props: the button above it calls openHelp from the EventBus, so the two
 * are not tied together in this component. The sections's links, header, widget and modal each get
 * a box of their own size.
 */
import { StyleSheet, View } from 'react-native';
import { FreshContextProvider } from '../../../stores/chat/FreshContext';
import { openHelp } from '../../../stores/EventBus';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { HelpButton } from '../../../ui/help/HelpButton';
import { HelpLink } from '../../../ui/help/HelpLink';
import { HelpWidget } from '../../../ui/help/HelpWidget';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';
import { Colors } from '../../../ui/theme/Colors';
import { Specimen } from './Specimen';

/**
 * Serves both callbacks of the modal, so pressing its buttons leaves it standing.
 */
const nothing = () => {};

/**
 * An action of type 'url' carries its target in value.title, while label is the text to show. The
 * two actions share a target and differ by label.
 */
export function HelpSection() {
  return (
    <FreshContextProvider>
      <Specimen label="HelpLink, and HelpButton in a header">
        <View style={styles.links}>
          <HelpLink />
          <HelpLink opacity={1} />
        </View>
        <View style={styles.header}>
          <HelpButton />
        </View>
      </Specimen>
      <Specimen label="HelpWidget">
        <View style={styles.screen}>
          <ButtonRounded onPress={openHelp}>Open the sheet</ButtonRounded>
          <HelpWidget />
        </View>
      </Specimen>
      <Specimen label="DynamicModalContent" on={Colors.PINK}>
        <View style={styles.modal}>
          <DynamicModalContent
            iconRef="rocket"
            title="Your plan is ready"
            subtitle="It starts <b>today</b> and renews each month."
            actions={[
              { type: 'url', label: 'See the coverage', value: { title: 'https://example.com' } },
              { type: 'url', label: 'Compatible phones', value: { title: 'https://example.com' } },
            ]}
            primaryButton="Great"
            secondaryButton="Maybe later"
            onSecondaryAction={nothing}
            onDismiss={nothing}
            showHelp
          />
        </View>
      </Specimen>
    </FreshContextProvider>
  );
}

/**
 * The heights stand in for a header and for screens, because the gallery's ScrollView gives its
 * content no height to fill.
 */
const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 27 },
  header: { height: 46 },
  screen: { height: 560 },
  modal: { height: 740 },
});
