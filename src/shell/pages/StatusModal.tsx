import { ModalPage } from '../../ui/modal/ModalPage';

type Props = { iconRef: string; title: string; subtitle: string };

/** Says how things stand. The customer can do nothing here. */
export const StatusModal = (texts: Props) => <ModalPage {...texts} />;
