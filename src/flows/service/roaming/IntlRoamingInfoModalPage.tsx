/*
 * Shows what the store's available roaming booster has to say and leads on to its summary page.
 * The visit is reported on opening in either case, and a booster without info goes on to the offer
 * from the same callback.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useAppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Presents the roaming booster. One that has nothing to say is offered straight away. */
export function IntlRoamingInfoModalPage() {
  const navigation = useAppNavigation();
  const { info } = useServiceContext((service) => service.availableIntlRoamingBooster);
  const close = () => navigation.goBack();
  const openOffer = () => navigation.navigate('IntlRoamingPurchaseSummaryPage');

  useOnOpen(() => {
    Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Roaming IAM' });
    if (!info) openOffer();
  });

  // Stays beneath the offer that was just opened, so it needs a way to close for a customer who
  // comes back.
  if (!info) return <ModalLayout theme="salmon" onClose={close} />;
  // There is one way out at a time: the secondary button closes the modal if the booster has a
  // text for it, otherwise `onClose` does.
  return (
    <ModalPage
      theme="salmon"
      iconTheme="pink"
      iconRef={info.iconRef}
      title={info.title}
      subtitle={info.text}
      primaryButton={info.primaryButton}
      onPrimaryAction={openOffer}
      secondaryButton={info.secondaryButton}
      onSecondaryAction={info.secondaryButton ? close : null}
      onClose={info.secondaryButton ? null : close}
    />
  );
}
