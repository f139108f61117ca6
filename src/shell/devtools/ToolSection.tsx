/*
 * Stacks a heading, an optional small note and the given tools in one full-width block.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SectionTitle } from '../../ui/text/SectionTitle';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Fonts } from '../../ui/theme/Fonts';

/**
 * isBusy reaches the heading alone. Children that should look busy too must be given the flag by
 * the caller, as ServerPreferences does with its switches.
 */
type Props = { title: string; note?: string; isBusy?: boolean; children: ReactNode };

/** Tools of one kind, under their heading. */
export const ToolSection = ({ title, note, isBusy, children }: Props) => (
  <View style={styles.section}>
    <SectionTitle disableBoundingBox isLoading={isBusy}>
      <Text style={styles.title}>{title}</Text>
      {note && <Text style={styles.note}>{`\n${note}`}</Text>}
    </SectionTitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { width: '100%', marginTop: 30, paddingHorizontal: AppDimensions.HORIZONTAL_INSET },
  title: { fontFamily: Fonts.Euclid_SemiBold },
  note: { fontFamily: Fonts.Euclid_Regular, fontSize: 10, lineHeight: 16 },
});
