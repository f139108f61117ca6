/*
 * Sets a headline in a row of fixed height and lets the children scroll beneath it, so the
 * headline stays in view however long the text is.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { frameStyles } from '../../../ui/frames/frameStyles';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

/**
 * Without a headline the row keeps its height, and the text starts at the same place.
 */
type Props = { headline?: string; children: ReactNode };

/** A headline beside the close control, and a text under it that scrolls. */
export const HeadedText = ({ headline, children }: Props) => (
  <>
    <View style={styles.row}>
      <StyledText role="heading" numberOfLines={2} style={styles.headline}>
        {headline}
      </StyledText>
    </View>
    <ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={frameStyles.fill}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </>
);

const { NAVBAR_HEIGHT, HORIZONTAL_INSET } = AppDimensions;

/**
 * The wider padding on the right keeps the headline off the close control. Two lines of 22 need
 * 44, which NAVBAR_HEIGHT has to hold.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: NAVBAR_HEIGHT,
    justifyContent: 'center',
    paddingLeft: HORIZONTAL_INSET,
    paddingRight: 50,
  },
  headline: { fontFamily: Fonts.Euclid_Medium, fontSize: 20, lineHeight: 22, color: Colors.BLACK },
  content: { paddingTop: 30, paddingBottom: 50 },
});
