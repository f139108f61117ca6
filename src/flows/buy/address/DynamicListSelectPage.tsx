/*
 * Shows a list of options as radio rows in a modal and gives the key of the pressed row back to
 * the opener. Options, current selection and callback all come from the route params, and the page
 * keeps no state of its own. Choosing a row also closes the page, so there is no separate
 * confirmation.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { Checkbox } from '../../../ui/fields/Checkbox';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

/** One choice out of a list. */
export function DynamicListSelectPage() {
  const navigation = useAppNavigation();
  // Without options the list is empty, and without a selection no box is ticked. The bar shows
  // either the back or the close button, never both, with close as the default.
  const { title, options = [], selected, onDone, showBackButton = false } = useRouteParams<'DynamicListSelectPage'>();

  function choose(key: string) {
    // The opener hears the key before the page goes back. Without a callback the page just closes.
    onDone?.(key);
    navigation.goBack();
  }

  // Option keys must be unique, since they identify the rows for the list as well as the choice.
  return (
    <ModalLayout>
      <FlatList
        data={options}
        keyExtractor={({ key }) => key}
        initialNumToRender={20}
        style={styles.list}
        renderItem={({ item: { key, value } }) => (
          <TouchableOpacityActionWrapper
            accessibilityRole="radio"
            aria-checked={key === selected}
            onPress={() => choose(key)}
            style={styles.row}
          >
            <View style={styles.tick} aria-hidden>
              <Checkbox checked={Boolean(selected) && key === selected} disableAnimation disableBoundingBox />
            </View>
            <Text style={styles.text}>{value}</Text>
          </TouchableOpacityActionWrapper>
        )}
      />
      <NavBarPage
        navigation={navigation}
        title={title}
        showBackButton={showBackButton}
        showCloseButton={!showBackButton}
      />
    </ModalLayout>
  );
}

/**
 * The top margin keeps the first row 10 below the height of the bar. The tick ignores touches, so
 * a press on it counts for its row.
 */
const styles = StyleSheet.create({
  list: { width: '100%', marginTop: AppDimensions.NAVBAR_HEIGHT + 10 },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
  },
  tick: { width: 22, pointerEvents: 'none' },
  text: { flex: 1, fontFamily: Fonts.Euclid_Regular, fontSize: 16, color: Colors.BLACK },
});
