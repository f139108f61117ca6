/*
 * Connects a config from the route to the modal's frame and content, and adds the closing that the
 * config leaves open.
 */
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { DynamicModalContent } from '../../ui/modal/DynamicModalContent';

/** A notice or an offer. The opener decides all that it shows and does. */
export function DynamicModalPage() {
  const navigation = useAppNavigation();
  const { config, hideDismiss = false } = useRouteParams<'DynamicModalPage'>();
  const { onPrimaryAction, forcePop = true, onClose, ...content } = config;
  const close = () => navigation.goBack();

  // The action runs before the page closes; with forcePop false, closing is left to the action.
  const pressPrimary = () => {
    onPrimaryAction?.();
    if (forcePop) close();
  };

  return (
    <ModalLayout theme={config.theme} onClose={hideDismiss ? null : (onClose ?? close)}>
      <DynamicModalContent {...content} navigation={navigation} onPrimaryAction={pressPrimary} onDismiss={close} />
    </ModalLayout>
  );
}
