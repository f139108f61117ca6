import { ModalLayout } from '../../ui/frames/ModalLayout';
import { DynamicModalContent } from '../../ui/modal/DynamicModalContent';

type Props = { iconRef: string; title: string; subtitle: string };

/** Says how things stand. The customer can do nothing here. */
export const StatusModal = (texts: Props) => (
  <ModalLayout theme="pink">
    <DynamicModalContent theme="pink" {...texts} onDismiss={() => {}} />
  </ModalLayout>
);
