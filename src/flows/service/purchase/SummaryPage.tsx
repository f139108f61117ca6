import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { WhileForSale } from './WhileForSale';

type Props = ComponentProps<typeof WhileForSale> & { testID: string };

/** The frame of a purchase summary, which ends with its price and button. */
export function SummaryPage({ testID, ...sale }: Props) {
  useOnOpen(ServiceContext.getState().hydrate); // another phone may have bought the same meanwhile
  return (
    <ScrollLayout testID={testID} insetForFixedNavBar contentContainerStyle={styles.content}>
      <WhileForSale {...sale} />
    </ScrollLayout>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 0 } });
