import { AppConfig } from '../../base/AppConfig';
import type { VersionVerdict } from '../../client/adapters/version';
import { openStorePage } from '../../native/links';
import { ModalPage } from '../../ui/modal/ModalPage';

type Props = {
  updateInfo?: Pick<VersionVerdict, 'title' | 'subtitle' | 'forceUpgrade'>;
  closePage?: () => void;
};

/** Offers a newer version of the app. Where the customer can't go on without it, there is no other way than the store. */
export const UpgradePage = ({ updateInfo = {}, closePage = () => {} }: Props) => (
  <ModalPage
    iconRef="family"
    title={updateInfo.title ?? 'A new version of our app is available'}
    subtitle={updateInfo.subtitle ?? 'Update now to enjoy new features!'}
    primaryButton="Download now"
    onPrimaryAction={() => openStorePage(AppConfig.constants.appStoreWebsite)}
    secondaryButton="No, thanks"
    onSecondaryAction={updateInfo.forceUpgrade ? null : closePage}
  />
);
