/*
 * Draws a list that its opener hands over whole in the route's config. The items are grouped into
 * sections, which a SectionList renders under an optional text, while the navigation bar comes
 * after the list and so lies above it. A single flag, showCloseButton, decides how the page
 * presents itself.
 */
import { useMemo } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { NavBarPage } from '../../ui/bars/NavBarPage';
import { NavBarLayout } from '../../ui/frames/NavBarLayout';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { Fonts } from '../../ui/theme/Fonts';
import { TextStyles } from '../../ui/theme/TextStyles';
import { groupByFirstCharacter } from './groupByFirstCharacter';

/** A long list, such as the countries of an offer, in sections by first character. */
export function DynamicListPage() {
  const navigation = useAppNavigation();
  // Left out, showCloseButton is false and the bar has a back button; when true, the bar has a
  // close button instead and the layout is a dialog. The two buttons never show together.
  const { title, text, items, showCloseButton = false } = useRouteParams<'DynamicListPage'>().config;
  // The grouping is redone only when items is another array, so a change inside the same array
  // would not show.
  const sections = useMemo(() => groupByFirstCharacter(items), [items]);
  // The index in the key keeps equal items of a section apart: "Peru" at 0 and at 1 become "Peru0"
  // and "Peru1".
  return (
    <NavBarLayout backgroundColor={Colors.PINK} isDialog={showCloseButton} label={title}>
      <SectionList
        sections={sections}
        keyExtractor={(item, i) => `${item}${i}`}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<StyledText style={styles.text}>{text}</StyledText>}
        renderSectionHeader={({ section }) => (
          <StyledText role="heading" style={styles.sectionTitle}>
            {section.title}
          </StyledText>
        )}
        renderItem={({ item }) => <StyledText style={styles.item}>{item}</StyledText>}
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

/**
 * The list starts 10 below the bar. Section titles stick while rows scroll under them, so they
 * need a background in the page's colour.
 */
const styles = StyleSheet.create({
  list: { width: '100%', marginTop: TOP_INSET + NAVBAR_HEIGHT + 10 },
  content: { paddingBottom: BOTTOM_INSET + BOTTOM_SPACER },
  text: {
    paddingHorizontal: HORIZONTAL_INSET_LARGE,
    paddingBottom: 10,
    ...TextStyles.body,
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
