import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { CardImpactStats } from '../../../ui/cards/impact/CardImpactStats';
import { useMyLevel } from '../impact/useMyLevel';

/** The customer's trees, and the way to those of everybody. */
export function ImpactCard() {
  const navigation = useAppNavigation();
  const text = useMyLevel()?.text;
  const totalTrees = useDashboardContext((dashboard) => dashboard.totalTrees);
  const open = () => {
    Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Impact Page' });
    navigation.navigate('TabImpact');
  };
  // The content service may word the total, such as "2m+"; then the card shows the one that the app knows.
  const totalNumber = Number(totalTrees) || 0;
  return <CardImpactStats title={AppTexts.THP_ImpactTitle} text={text} totalNumber={totalNumber} onPress={open} />;
}
