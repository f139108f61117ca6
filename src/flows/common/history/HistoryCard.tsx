/*
 * Puts its children in a card below the navigation bar and caps the card's height, so that the
 * footer keeps its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../ui/cards/Card';
import { BaseLayout } from '../../../ui/frames/BaseLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

/**
 * With a screen of 800, insets of 50 and 30, a bar of 50 and the usual 50 below, the card grows to
 * 620 at most. Shorter content leaves it smaller.
 */
const { SCREEN_HEIGHT, TOP_INSET, NAVBAR_HEIGHT, BOTTOM_INSET } = AppDimensions;

type Props = {
  /** Free height below the card. */
  below?: number;
  children: ReactNode;
  /** Under the card. */
  footer?: ReactNode;
};

/** A page with one card that scrolls inside. */
export const HistoryCard = ({ below = 50, children, footer }: Props) => (
  <BaseLayout>
    <View style={styles.belowNavBar}>
      <Card style={{ maxHeight: SCREEN_HEIGHT - TOP_INSET - NAVBAR_HEIGHT - BOTTOM_INSET - below }}>{children}</Card>
      {footer}
    </View>
  </BaseLayout>
);

const styles = StyleSheet.create({ belowNavBar: { flex: 1, marginTop: NAVBAR_HEIGHT } });
