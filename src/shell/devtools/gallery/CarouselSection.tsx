/*
 * Shows the carousel in its plain and its looping stack form with the same five numbered cards,
 * then the data bar with figures, paused and without props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '../../../ui/cards/Carousel';
import { DataProgressBar } from '../../../ui/cards/DataProgressBar';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { Specimen } from './Specimen';

/**
 * Each colour is also the key of its card, so no two may be equal.
 */
const colors = [Colors.PINK, Colors.GREEN, Colors.SALMON_MID, Colors.GREEN_DARK, Colors.PINK_DARK];

/**
 * Runs once, when the module loads. styleOf can be called above its own line only because function
 * declarations are hoisted; as a const arrow function it would throw here.
 */
const cards = colors.map((backgroundColor, i) => (
  <View key={backgroundColor} style={[styleOf(backgroundColor)]}>
    <Text style={{ fontFamily: Fonts.Taviraj_Regular, fontSize: 40, color: Colors.BLACK }}>{i + 1}</Text>
  </View>
));

function styleOf(backgroundColor: string) {
  return { height: 180, borderRadius: 20, backgroundColor, alignItems: 'center', justifyContent: 'center' } as const;
}

export function CarouselSection() {
  // The deck's cards are 74 points narrower than the full width: 316 where that is 390.
  return (
    <>
      <Specimen label="Carousel">
        <Carousel>{cards}</Carousel>
      </Specimen>
      <Specimen label="As a deck that goes round">
        <Carousel stackMode loop itemWidth={AppDimensions.FULL_WIDTH - 74}>
          {cards}
        </Carousel>
      </Specimen>
      <Specimen label="DataProgressBar">
        <View style={styles.pills}>
          <DataProgressBar progress={40} dbProgress={70} planValue="40GB" CRBalance={24} DBBalance={12.5} />
          <DataProgressBar progress={40} dbProgress={10} planValue="40GB" CRBalance={24} DBBalance={3} isPaused />
          <DataProgressBar />
        </View>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({ pills: { paddingHorizontal: 27, gap: 12 } });
