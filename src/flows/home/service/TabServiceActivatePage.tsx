/*
 * Shows the order of a customer whose service isn't in use yet: the lines of the purchased plan,
 * then the purchased add-ons, then a link to a legal text. It reads the order from the activation
 * store and not from the service store. The page changes nothing; its presses just open other
 * pages.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { TabLayout } from '../../../ui/frames/TabLayout';

/** What a customer whose service doesn't work yet has bought. */
export function TabServiceActivatePage() {
  const navigation = useAppNavigation();
  const { navigateInfoModalPage } = useNavigationHelper(navigation);
  // The plan may be missing, and its lines are then skipped while the add-ons are still listed.
  // Plan lines are keyed by their label, so labels within a plan must differ; add-ons are keyed by
  // `id`. A plan line gets a "see more" handler only if it has `info`.
  const { purchasedPlan, purchasedAddons } = useActivateContext((activate) => activate.order);
  return (
    <TabLayout testID="service-activate" title={AppTexts.TSeP_Title}>
      <Card testID="service-summary">
        {purchasedPlan?.items.map(({ iconRef, label, info }, i) => (
          <CardLineItem
            key={label}
            testID={`service-summary-plan-${i}`}
            iconRef={iconRef}
            label={label}
            onSeeMorePress={info ? () => navigateInfoModalPage(info) : undefined}
          />
        ))}
        {purchasedAddons.map(({ id, iconRef, name }, i) => (
          <CardLineItem key={id} testID={`service-summary-product-${i}`} iconRef={iconRef} label={name} />
        ))}
        <View style={styles.gap} />
        <CardFooter
          label={AppTexts.BPSP_AboutTarvel}
          onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
        />
      </Card>
    </TabLayout>
  );
}

const styles = StyleSheet.create({ gap: { height: 10 } });
