/*
 * Puts its children in a pink modal layout that scrolls, and closing the layout navigates back.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useAppNavigation } from '../../base/routeParams';
import { frameStyles } from '../../ui/frames/frameStyles';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { AppDimensions } from '../../ui/theme/AppDimensions';

/** The frame of the developer tools. */
export function ToolPage({ children }: { children: ReactNode }) {
  const navigation = useAppNavigation();
  // With "handled", a tap on a button inside still reaches it while the keyboard is open, instead
  // of only dismissing the keyboard. The bottom padding belongs to the content, so it scrolls
  // along.
  return (
    <ModalLayout theme="pink" paddingTop={AppDimensions.NAVBAR_HEIGHT} onClose={() => navigation.goBack()}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={frameStyles.fill}
        contentContainerStyle={{ paddingBottom: AppDimensions.BOTTOM_SPACER }}
      >
        {children}
      </ScrollView>
    </ModalLayout>
  );
}
