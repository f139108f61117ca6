import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { WhileForSale } from './WhileForSale';

type Props = ComponentProps<typeof WhileForSale> & { testID: string };

/** The frame of a purchase summary, which ends with its price and button. */
export const SummaryPage = ({ testID, ...sale }: Props) => (
  <ScrollLayout testID={testID} insetForFixedNavBar contentContainerStyle={styles.content}>
    <WhileForSale {...sale} />
  </ScrollLayout>
);

const styles = StyleSheet.create({ content: { paddingBottom: 0 } });
