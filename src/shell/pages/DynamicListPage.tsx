import { useMemo } from 'react';
import { SectionList, StyleSheet, Text } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { NavBarPage } from '../../ui/bars/NavBarPage';
import { NavBarLayout } from '../../ui/frames/NavBarLayout';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';
import { groupByFirstCharacter } from './groupByFirstCharacter';

/** A long list, such as the countries of an offer, in sections by first character. */
export function DynamicListPage() {
  const navigation = useAppNavigation();
  const { title, text, items, showCloseButton = false } = useRouteParams<'DynamicListPage'>().config;
  const sections = useMemo(() => groupByFirstCharacter(items), [items]);
  return (
    <NavBarLayout backgroundColor={Colors.PINK}>
      <SectionList
        sections={sections}
        keyExtractor={(item, i) => `${item}${i}`}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<Text style={styles.text}>{text}</Text>}
        renderSectionHeader={({ section }) => (
          <Text role="heading" style={styles.sectionTitle}>
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => <Text style={styles.item}>{item}</Text>}
      />
      <NavBarPage
        navigation={navigation}
        title={title}
        showBackButton={!showCloseButton}
        showCloseButton={showCloseButton}
      />
    </NavBarLayout>
  );
}

const { TOP_INSET, NAVBAR_HEIGHT, BOTTOM_INSET, BOTTOM_SPACER, HORIZONTAL_INSET_LARGE } = AppDimensions;

const styles = StyleSheet.create({
  list: { width: '100%', marginTop: TOP_INSET + NAVBAR_HEIGHT + 10 },
  content: { paddingBottom: BOTTOM_INSET + BOTTOM_SPACER },
  text: {
    paddingHorizontal: HORIZONTAL_INSET_LARGE,
    paddingBottom: 10,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 14,
    lineHeight: 21,
    color: Colors.BLACK,
  },
  sectionTitle: {
    paddingHorizontal: HORIZONTAL_INSET_LARGE,
    paddingVertical: 8,
    backgroundColor: Colors.PINK,
    fontFamily: Fonts.Euclid_SemiBold,
    fontSize: 16,
    color: Colors.BLACK,
  },
  item: {
    paddingHorizontal: HORIZONTAL_INSET_LARGE,
    paddingVertical: 8,
    fontFamily: Fonts.Euclid_Regular,
    fontSize: 16,
    color: Colors.BLACK,
  },
});
