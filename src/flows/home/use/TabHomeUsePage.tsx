import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { CardCurrentPlan } from '../../../ui/cards/plan/CardCurrentPlan';
import { TabLayout } from '../../../ui/frames/TabLayout';

/** What customers open every day: what is left, what comes next, what needs attention. */
export function TabHomeUsePage() {
  const navigation = useAppNavigation();
  const name = useAccountContext((store) => store.account.displayedName);
  return (
    <TabLayout testID="home" title={`${AppTexts.THP_Greetings} ${name},`} hasSmallTitle showNumber={false}>
      <CardCurrentPlan navigation={navigation} />
    </TabLayout>
  );
}
