import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { greeting } from '../../common/greeting';
import { reloadServiceInUse } from '../../common/reloadServiceInUse';
import { Activated } from './CardIndex';

/** The customer has seen that the service works: the next start goes straight to its home. */
const remember = () => currentClient().setHasCompletedActivationFlow(true);

/** Greets a service that works since a moment ago, until the customer is done with it. */
export function ActivatedHomePage() {
  const firstName = useAccountContext(({ account }) => account.firstName);

  async function finish() {
    const isSameCustomer = makeSameSignInCheck();
    // Remembers it once more: the first time it may have failed.
    await block(() => Promise.all([remember(), reloadServiceInUse()]), 2000);
    if (isSameCustomer()) ServiceContext.getState().setHasCompletedActivationFlow(true);
  }

  return (
    <TabLayout
      testID="home-activated"
      hasSmallTitle
      showNumber={false} // the card names it
      title={greeting(firstName)}
      titleStyle={{ marginLeft: AppDimensions.HORIZONTAL_INSET_LARGE }}
    >
      <Activated onMount={() => void remember()} onPress={() => void finish()} />
    </TabLayout>
  );
}
