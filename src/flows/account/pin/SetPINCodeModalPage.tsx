import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import { useAccountStorageService } from '../../../stores/account/accountStorageService';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';
import { useOnDismiss } from './useOnDismiss';

/** Offers a PIN, or tells that it is set: the route's fixed texts make the difference. */
export function SetPINCodeModalPage() {
  const navigation = useAppNavigation();
  const onDismiss = useOnDismiss();
  const { title, subtitle, primaryButton, secondaryButton } = useRouteParams<'SetPINCodeInfoPage'>();
  const preferences = useAccountStorageService(useSDKContext((sdk) => sdk.clientRef));
  const isOffer = Boolean(secondaryButton);
  const [isFrozen, setIsFrozen] = useState(false);
  useFocusEffect(useCallback(() => setIsFrozen(false), []));

  const once = (step: () => unknown) => () => {
    if (isFrozen) return;
    setIsFrozen(true);
    void step();
  };
  const create = once(() => navigation.navigate('SetPINCodeInputPage', { onDismiss }));
  const finish = once(() => onDismiss());
  const decline = once(async () => {
    await preferences.clearPINCode();
    onDismiss();
  });
  useBackButton(isOffer ? decline : finish);

  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="salmon"
        iconRef="security"
        title={title}
        subtitle={subtitle}
        primaryButton={primaryButton}
        onPrimaryAction={isOffer ? create : finish}
        secondaryButton={secondaryButton}
        onSecondaryAction={isOffer ? decline : null}
        onDismiss={() => {}}
        isLoading={!isOffer && isFrozen}
        isFrozen={isFrozen}
      />
    </ModalLayout>
  );
}
