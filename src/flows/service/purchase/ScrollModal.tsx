/*
 * Puts its children into a scroll view inside a pink modal layout, so that long content stays
 * reachable while the title sits in the navigation bar.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

type Props = { testID?: string; title: string; onClose(): void; children: ReactNode };

/** A modal page with more than one notice: it scrolls under its title. */
export const ScrollModal = ({ testID, title, onClose, children }: Props) => (
  <ModalLayout
    testID={testID}
    theme="pink"
    navBarTitle={title}
    onClose={onClose}
    paddingTop={AppDimensions.NAVBAR_HEIGHT}
  >
    <ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </ModalLayout>
);

/**
 * With flexGrow, short content still fills the height of the scroll view, and longer content can
 * grow past it and scroll.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 10 } });
