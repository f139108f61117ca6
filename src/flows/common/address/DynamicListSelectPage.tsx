/*
 * Shows the given options as rows; a press hands the key of the row to onDone and then closes the
 * page.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ChoiceRow } from '../ChoiceRow';
import { FormPage } from '../FormPage';

/** One choice out of a list. */
export function DynamicListSelectPage() {
  const navigation = useAppNavigation();
  const { title, options = [], selected, onDone, showBackButton = false } = useRouteParams<'DynamicListSelectPage'>();

  // The caller is told first, so its value is already on the way when its page shows again.
  function choose(key: string) {
    onDone?.(key);
    navigation.goBack();
  }

  // The option keys must be unique, as they identify the rows. An empty or null selection marks no
  // row, even if an option has an empty key.
  return (
    <FormPage title={title} showBackButton={showBackButton} showCloseButton={!showBackButton}>
      <FlatList
        data={options}
        keyExtractor={({ key }) => key}
        initialNumToRender={20}
        style={styles.list}
        renderItem={({ item: { key, value } }) => (
          <ChoiceRow label={value} isChosen={Boolean(selected) && key === selected} onPress={() => choose(key)} />
        )}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', marginTop: 10 },
});
