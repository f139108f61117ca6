/*
 * Shows a picture with a title, a subtitle and "See more" over its lower part, all of it one press
 * area. The layers are stacked by their order: picture, then shade, then the words, so moving the
 * shade below the words would darken them. Picture, title and subtitle are each left out when
 * empty, while the shade and "See more" stay.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AnimatedGradient } from '../../background/AnimatedGradient';
import { TouchableOpacityActionWrapper } from '../../buttons/TouchableOpacityActionWrapper';
import { IconFont } from '../../icons/IconFont';
import { inDrawnSize } from '../../pictures/inDrawnSize';
import { AppDimensions } from '../../theme/AppDimensions';
import { BoundingBox } from '../../theme/BoundingBox';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { cardStyles } from '../cardStyles';

type Props = {
  testID?: string;
  /**
   * Goes through inDrawnSize before it is loaded.
   */
  imageURL?: string | null;
  title?: string | null;
  subtitle?: string | null;
  /**
   * Defaults to a function that does nothing, so the card takes presses even without it.
   */
  onPress?: () => void;
  /**
   * A carousel sets this on its cards, because it draws a bounding box around the whole strip.
   */
  disableBoundingBox?: boolean;
};

/** Keeps white words readable on a light picture. */
const shade = [
  { color: 'black', opacity: 0, offset: 0 },
  { color: 'black', opacity: 0.45, offset: 1 },
];

/** A story to read, behind its picture. */
export const CardCommitment = ({
  testID = 'cardCommitment',
  imageURL,
  title,
  subtitle,
  onPress = () => {},
  disableBoundingBox,
}: Props) => (
  <BoundingBox
    paddingHorizontal={AppDimensions.HORIZONTAL_INSET}
    paddingVertical={10}
    disableBoundingBox={disableBoundingBox}
  >
    <View style={[cardStyles.frame, styles.card]}>
      {imageURL ? <Image source={{ uri: inDrawnSize(imageURL) }} resizeMode="cover" style={styles.picture} /> : null}
      <AnimatedGradient stops={shade} height="70%" style={styles.shade} />
      <TouchableOpacityActionWrapper testID={testID} activeOpacity={0.8} onPress={onPress} style={styles.area}>
        {title ? <Text style={[styles.text, styles.title]}>{title}</Text> : null}
        {subtitle ? <Text style={[styles.text, styles.subtitle]}>{subtitle}</Text> : null}
        <View style={styles.more}>
          <IconFont iconRef="info" size={36} color={Colors.WHITE} />
          <Text style={[styles.text, styles.seeMore]}>See more</Text>
        </View>
      </TouchableOpacityActionWrapper>
    </View>
  </BoundingBox>
);

/**
 * The fixed height gives the absolutely placed picture something to fill, and the hidden overflow
 * cuts it to the frame's round corners. `area` stretches over the whole card and pushes its
 * content to the bottom, so a press above the words counts too.
 */
const styles = StyleSheet.create({
  card: { height: 280, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', backgroundColor: Colors.GREY },
  shade: { position: 'absolute', left: 0, bottom: 0 },
  area: { flex: 1, paddingHorizontal: 23, paddingVertical: 10, justifyContent: 'flex-end' },
  text: { fontFamily: Fonts.Euclid_Regular, color: Colors.WHITE },
  title: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 28, lineHeight: 28 },
  subtitle: { fontSize: 12, lineHeight: 20 },
  more: { flexDirection: 'row', alignItems: 'center', marginLeft: -3, gap: 4 },
  seeMore: { fontSize: 10, lineHeight: 28 },
});
