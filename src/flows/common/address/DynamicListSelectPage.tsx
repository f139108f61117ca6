import { FlatList, StyleSheet, View } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { Checkbox } from '../../../ui/fields/Checkbox';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { FormPage } from '../FormPage';

/** One choice out of a list. */
export function DynamicListSelectPage() {
  const navigation = useAppNavigation();
  const { title, options = [], selected, onDone, showBackButton = false } = useRouteParams<'DynamicListSelectPage'>();

  function choose(key: string) {
    onDone?.(key);
    navigation.goBack();
  }

  return (
    <FormPage title={title} showBackButton={showBackButton} showCloseButton={!showBackButton}>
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
              <Checkbox
                checked={Boolean(selected) && key === selected}
                checkedColor={Colors.BLACK}
                disableAnimation
                disableBoundingBox
              />
            </View>
            <StyledText style={styles.text}>{value}</StyledText>
          </TouchableOpacityActionWrapper>
        )}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', marginTop: 10 },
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
