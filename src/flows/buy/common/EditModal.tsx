import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

type Props = {
  /** While a check runs the page stays: closing it would lose what the customer has just sent. */
  isBusy?: boolean;
  children: ReactNode;
};

/** The frame of the modal pages that change one detail. Whoever opened them stores the value and closes them. */
export function EditModal({ isBusy = false, children }: Props) {
  const navigation = useAppNavigation();
  const close = () => {
    if (isBusy) return;
    Keyboard.dismiss();
    navigation.goBack();
  };
  return (
    <ModalLayout onClose={close} isFrozen={isBusy} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <NavBarLayout>{children}</NavBarLayout>
    </ModalLayout>
  );
}
