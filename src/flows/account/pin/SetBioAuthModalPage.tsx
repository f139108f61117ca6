import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import { useAccountStorageService } from '../../../stores/account/accountStorageService';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';
import { useBioAuthHelper } from '../useBioAuthHelper';
import { useOnDismiss } from './useOnDismiss';

/** Offers to unlock the app with the phone's sensor. */
export function SetBioAuthModalPage() {
  const navigation = useAppNavigation();
  const onDismiss = useOnDismiss();
  const preferences = useAccountStorageService(useSDKContext((sdk) => sdk.clientRef));
  const { requestBioAuthPermission } = useBioAuthHelper();
  const [isLoading, setIsLoading] = useState(false);
  const [isFrozen, setIsFrozen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsLoading(false);
      setIsFrozen(false);
    }, []),
  );

  async function accept() {
    if (isFrozen) return;
    setIsLoading(true);
    setIsFrozen(true);
    await preferences.setBioAuthEnabled(await requestBioAuthPermission());
    onDismiss();
  }

  async function decline() {
    if (isFrozen) return;
    setIsFrozen(true);
    await preferences.setBioAuthEnabled(false);
    if (await preferences.lacksPINCode()) navigation.navigate('SetPINCodeInfoPage', { onDismiss });
    else onDismiss();
  }
  useBackButton(decline);

  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="salmon"
        iconRef="security"
        title={AppTexts.SBAMP_Title}
        subtitle={AppTexts.SBAMP_Subtitle}
        primaryButton={AppTexts.SBAMP_PrimaryButton}
        onPrimaryAction={accept}
        secondaryButton={AppTexts.SBAMP_SecondaryButton}
        onSecondaryAction={decline}
        onDismiss={() => {}}
        isLoading={isLoading}
        isFrozen={isFrozen}
      />
    </ModalLayout>
  );
}
