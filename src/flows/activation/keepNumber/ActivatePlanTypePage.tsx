/*
 * Asks for the plan type and sends the customer to the matching proof: the date of birth for
 * prepaid, the account number otherwise. The number from the route goes along with the plan type,
 * so the next page has both without the store. The previous provider only shapes the texts and the
 * message shown.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { PlanTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { PlanTypeComponent } from './PlanTypeComponent';
import { providerName } from './providerName';

/** How the customer pays the previous provider. That decides what proves whose number it is. */
export function ActivatePlanTypePage() {
  const navigation = useAppNavigation();
  const { msisdn } = useRouteParams<'ActivatePlanTypePage'>();
  // Null when no listed provider was chosen, which is why its message fields are read with `?.`
  // and stay undefined then.
  const previousProvider = useActivateContext((activation) => activation.previousProvider);

  // Only `PREPAID` is tested for, so a value added to the enum later would go to the account
  // number as 'POSTPAID'.
  function next(planType: PlanTypeEnum) {
    if (planType === PlanTypeEnum.PREPAID)
      navigation.navigate('ActivateAccountDOBPage', { msisdn, planType: 'PREPAID' });
    else navigation.navigate('ActivateAccountIDPage', { msisdn, planType: 'POSTPAID' });
    Actioner.trigger(keyDefs.PORT_PLAN_TYPE, { 0: planType });
  }

  return (
    <NavBarLayout insetForFixedNavBar>
      <PlanTypeComponent
        title={AppTexts.APTP_Title}
        subtitle={fillText(AppTexts.APTP_Subtitle, { provider: providerName(previousProvider) })}
        footer={AppTexts.APTP_Footer}
        infoMessage={previousProvider?.infoMessage}
        infoMessagePlacement={previousProvider?.infoMessagePlacement}
        displayFirst={previousProvider?.infoMessagePlacement}
        onSubmit={next}
      />
    </NavBarLayout>
  );
}
