/*
 * Lays out the listed sections in as many columns as the window holds, with a row of tabs to
 * single one out. The choice and the window width are the only inputs: they give the shown
 * sections, then the room, then the columns, all worked out anew on each render. Section titles
 * serve as tab labels, React keys, test ids and the value of the choice, so they must be unique.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { sections } from './sections';

/**
 * Used both in the styles and in the count of columns, which must agree.
 */
const GAP = 24;

/** The house style: every control in all its states. Sections stand side by side where the window has room. */
export function Gallery() {
  // Null means all sections. The tab 'All' is turned into null when pressed, so no section can
  // bear that title.
  const [chosen, setChosen] = useState<string | null>(null);
  const shown = sections.filter(({ title }) => !chosen || title === chosen);
  const { width } = useWindowDimensions();
  // Each column is counted with one gap: if FULL_WIDTH were 376, a window of 1000 would have room
  // for floor(1000 / 400) = 2. At least 1 is needed, since i % 0 is NaN and a narrow window would
  // show no section at all.
  const room = Math.max(1, Math.floor(width / (AppDimensions.FULL_WIDTH + GAP)));
  // Deals the sections out in turn: with room for 3, seven sections fall into 0, 3, 6, then 1, 4,
  // then 2, 5. Capping the length at shown.length avoids empty columns, whose gaps would push a
  // single chosen section off centre. A section that changes column gets a new parent, so React
  // mounts it afresh and its state is lost.
  const columns = Array.from({ length: Math.min(room, shown.length) }, (_, column) =>
    shown.filter((_section, i) => i % room === column),
  );
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        The house style
      </Text>
      <View role="tablist" style={styles.tabs}>
        {['All', ...sections.map(({ title }) => title)].map((title) => {
          const isChosen = title === (chosen ?? 'All');
          return (
            <Pressable
              key={title}
              role="tab"
              aria-selected={isChosen}
              style={[styles.tab, isChosen && styles.chosenTab]}
              onPress={() => setChosen(title === 'All' ? null : title)}
            >
              <Text style={[styles.tabLabel, isChosen && styles.chosenLabel]}>{title}</Text>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.sections}>
        {columns.map((column, i) => (
          <View key={i} style={styles.column}>
            {column.map(({ title, Section }) => (
              <View key={title} testID={`gallery-${title}`} style={styles.section}>
                <Text role="heading" aria-level={2} style={styles.title}>
                  {title}
                </Text>
                <Section />
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * A section's width and the gap between columns are the two figures that the room is computed
 * from, so change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PINK },
  content: { alignItems: 'center', paddingTop: AppDimensions.TOP_INSET + 28, paddingBottom: 60, gap: 18 },
  heading: { fontFamily: Fonts.Taviraj_Regular, fontSize: 30, color: Colors.BLACK },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  tab: { paddingHorizontal: 12, paddingVertical: 7, borderRadius: 16, backgroundColor: Colors.WHITE },
  chosenTab: { backgroundColor: Colors.BLACK },
  tabLabel: { fontFamily: Fonts.Euclid_Medium, fontSize: 13, color: Colors.BLACK },
  chosenLabel: { color: Colors.WHITE },
  sections: { flexDirection: 'row', gap: GAP },
  column: { gap: GAP },
  section: {
    width: AppDimensions.FULL_WIDTH,
    paddingVertical: 24,
    borderRadius: 20,
    backgroundColor: Colors.WHITE,
    overflow: 'hidden',
  },
  title: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 18, color: Colors.BLACK, paddingHorizontal: 27 },
});
