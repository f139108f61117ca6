import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, type CardProps } from './Card';
import { CardSeparator } from './CardSeparator';

type Props = Omit<CardProps, 'children'> & {
  /** A list among them counts as one item. */
  children?: ReactNode;
  /** Draws lines between the items; else there are gaps. */
  showSeparator?: boolean;
};

const isShown = (item: ReactNode) => item !== null && item !== undefined && item !== false && item !== '';

/** A card that stacks items, and keeps them apart. */
export function CardWithItems({ testID = 'card-with-items', children, showSeparator = false, ...card }: Props) {
  const items = [children].flat().filter(isShown);
  return (
    <Card testID={testID} {...card}>
      {items.map((item, i) => {
        if (Array.isArray(item) && !item.length) return null;
        const isLast = i === items.length - 1;
        return (
          <View key={i} style={[styles.item, !showSeparator && !isLast && styles.gap]}>
            {item}
            {showSeparator && !isLast && <CardSeparator style={styles.separator} />}
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%' },
  gap: { marginBottom: 10 },
  separator: { marginHorizontal: 57 },
});
