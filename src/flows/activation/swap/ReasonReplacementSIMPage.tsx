/*
 * Lists the reasons a customer can give for needing another SIM and hands the journey of the
 * chosen one to the confirm page. The candidates come from the texts, by the SIM type of the
 * service. Two filters then drop what would fail later: the order's own rule for a physical SIM,
 * and `linkStep`, which also judges the link once it is opened. The list appears when the plan is
 * loaded; before that a loading card stands in its place, and after a failed load the failure.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { linkStep } from './swapRules';

/** Why the customer needs another SIM, which decides its kind. */
export function ReasonReplacementSIMPage() {
  const navigation = useAppNavigation();
  const { order, simOrderedTstamp } = useOrderContext('order', 'simOrderedTstamp');
  const { service, planState, planLoad, hasActiveIntlRoamingBooster } = useServiceContext(
    'service',
    'planState',
    'planLoad',
    'hasActiveIntlRoamingBooster',
  );
  // Only the reason with the key `replace_physical` depends on this; the others are judged by
  // `linkStep` alone.
  const canBePosted = order.canOrderPhysicalSim(planState, simOrderedTstamp, hasActiveIntlRoamingBooster);
  // Each reason leads to an e-mail with a link: none is offered whose link would be refused.
  const reasons = (AppTexts.RRSP_Options[service.simType] ?? []).filter(
    ({ key, type }) =>
      (key !== 'replace_physical' || canBePosted) &&
      linkStep({ journey: type, order, service, canChangeOrder: false }) !== 'refuse',
  );

  // Each `label` is also the React key, so two reasons with the same text would clash. Closing
  // acts on the parent navigator, not on the step before this page.
  return (
    <ModalLayout
      label={AppTexts.RRSP_Title}
      onClose={() => navigation.getParent()?.goBack()}
      paddingTop={AppDimensions.NAVBAR_HEIGHT}
    >
      <ComponentLayout
        testID="sim-reasons"
        title={AppTexts.RRSP_Title}
        subtitle={AppTexts.RRSP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        {planLoad === 'loaded' ? (
          reasons.map(({ label, type }) => (
            <Card key={label}>
              <CardLineItem
                label={label}
                onPress={() => navigation.navigate('ConfirmReplacementSIMPage', { journeyType: type })}
                style={styles.reason}
              />
            </Card>
          ))
        ) : (
          <Card isLoading={planLoad !== 'failed'}>
            <LoadFailure />
          </Card>
        )}
      </ComponentLayout>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({ reason: { paddingVertical: 10 } });
