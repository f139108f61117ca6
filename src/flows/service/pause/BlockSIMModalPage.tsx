/*
 * A modal whose main button opens the support chat and which goes back when closed. It sends no
 * request of its own: the function from useSupportChat serves directly as the button's handler.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useSupportChat } from '../../../ui/help/useSupportChat';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Only support can block a SIM. Nothing leads to this page yet. */
export function BlockSIMModalPage() {
  const navigation = useAppNavigation();
  const openSupportChat = useSupportChat();
  return (
    <ModalPage
      theme="salmon"
      iconTheme="pink"
      iconRef="lock"
      title={AppTexts.BSMP_Title}
      subtitle={AppTexts.BSMP_Subtitle}
      primaryButton={AppTexts.BSMP_PrimaryButton}
      onPrimaryAction={openSupportChat}
      onClose={() => navigation.goBack()}
    />
  );
}
