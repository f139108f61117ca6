/*
 * Renders one row with a text from the given provider and an arrow beside it. While the text
 * loads, or if there is none, the row stays with its arrow and its minimum height.
 */
import { StyleSheet, View } from 'react-native';
import { currentClient } from '../../../client/currentClient';
import { IconFont } from '../../../ui/icons/IconFont';
import { parse } from '../../../ui/text/parse';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import type { PlantingProgramDataProvider } from './plantingDataProviders';

type Props = { provider: typeof PlantingProgramDataProvider };

/** A text of the content service that leads on by its own link. */
export function DonateDataLink({ provider: useProvider }: Props) {
  // The provider is called as a hook, which is why the prop is renamed with "use". One mounted row
  // has to keep the same provider, or the order of hooks could change between renders.
  const { page, isLoading } = useProvider(currentClient());
  return (
    <View style={styles.row}>
      <View style={styles.text}>{!isLoading && page?.bodyContent && parse(page.bodyContent)}</View>
      <IconFont iconRef="forward" size={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 54,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET + 22,
    flexDirection: 'row',
    alignItems: 'center',
  },
  /** Its paragraphs bring a margin below. */
  text: { flex: 1, marginBottom: -20 },
});
