import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../base/routeParams';
import { NavBarPage } from '../../ui/bars/NavBarPage';
import { NavBarLayout } from '../../ui/frames/NavBarLayout';
import { useBackButton } from '../../ui/hooks/useBackButton';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';

type Props = {
  title?: string;
  showBackButton?: boolean;
  showHelpButton?: boolean;
  /** In place of opening the help sheet. */
  onHelp?: () => void;
  showCloseButton?: boolean;
  /** Runs when the page was left, by the bar or by the phone's back button. */
  onBack?: () => void;
  /** In place of closing the page. */
  onClose?: () => void;
  /** Something runs whose end the page must show: nothing leaves it meanwhile. */
  isFrozen?: boolean;
  children: ReactNode;
};

/** A pink page with one form under a plain header. Every way back closes it. */
export function FormPage({ children, ...controls }: Props) {
  const navigation = useAppNavigation();
  useBackButton(() => {
    if (controls.isFrozen) return;
    navigation.goBack();
    controls.onBack?.();
  });
  return (
    <NavBarLayout backgroundColor={Colors.PINK} isDialog={controls.showCloseButton} label={controls.title}>
      <View style={styles.form}>{children}</View>
      <NavBarPage navigation={navigation} {...controls} />
    </NavBarLayout>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, width: '100%', paddingTop: AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT },
});
