/*
 * Shows the order before the customer's details are asked for: the chosen plan, the kind of SIM,
 * add-ons and the total. The buy store holds the order, while one local flag remembers that the
 * customer says they have a SIM from a shop. That flag swaps the add-ons, costs and order button
 * for a help link, and leads into activation instead of the email page. Each time the page comes
 * into focus it makes sure that a plan is chosen, and otherwise opens the plan list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { BuyContext, useBuyContext } from '../../../stores/buy/BuyContext';
import { isChosen } from '../../../stores/buy/derive';
import { reportCart } from '../../../stores/buy/reports';
import { PlanSummary } from '../../../ui/cards/plan/PlanSummary';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { HelpLink } from '../../../ui/help/HelpLink';
import { useSupportChat } from '../../../ui/help/useSupportChat';
import { useOnAppReturnIfStale } from '../../../ui/hooks/useOnAppReturnIfStale';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { AppVersion } from '../../../ui/text/AppVersion';
import { PageTitle } from '../../../ui/text/PageTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { LegalRows } from '../../common/purchase/LegalRows';
import { OrderFooter } from '../common/OrderFooter';
import { AddOnOffers } from './AddOnOffers';
import { ChosenPlanCard } from './ChosenPlanCard';
import { NewCardSIMType, type SimChoice } from './NewCardSIMType';
import { openPlanList } from './openPlanList';

const { RETAIL, NON_RETAIL } = SIMChannelEnum;

/** The plan, the kind of SIM, what can be added, and what it all costs. */
export function BuyPlanSummaryPage() {
  const navigation = useAppNavigation();
  const buy = useBuyContext(
    'deselectProduct',
    'isEsimSupported',
    'plan',
    'planSummary',
    'promoCode',
    'refreshPlanSummary',
    'retailSimPrice',
    'selectedProducts',
    'setSIMType',
    'simChannel',
    'simType',
  );
  const { plan, selectedProducts, planSummary, promoCode, simChannel, retailSimPrice, setSIMType } = buy;
  // Kept apart from the store's channel, because picking the shop option is only a choice on this
  // page until activation is pressed.
  const [isSimFromShop, setSimFromShop] = useState(false);
  const simChoice: SimChoice = isSimFromShop ? RETAIL : buy.simType;
  const openSupportChat = useSupportChat();

  useOnOpen(() => Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: 'BuyPlanSummaryPage timer' }));
  useOnAppReturnIfStale(buy.refreshPlanSummary); // also for all later pages of the order, which lie over this one
  // Reads the plan from the store at the time of focus. Using the plan of the render would make it
  // a dependency of the callback, and the check would then also run on every change of plan.
  useFocusEffect(
    useCallback(() => {
      // A link may name a plan that is no longer sold.
      if (!isChosen(BuyContext.getState().plan)) openPlanList(navigation);
    }, [navigation]),
  );

  // Choosing the shop option leaves the store as it is. Choosing another kind writes it with the
  // NON_RETAIL channel, which also undoes the RETAIL channel if the customer has come back from
  // activation.
  function chooseSim(choice: SimChoice) {
    setSimFromShop(choice === RETAIL);
    if (choice !== RETAIL) setSIMType(choice, NON_RETAIL);
  }

  // Only here does the order become a retail one, always with a plastic SIM. The local flag stays
  // set, so the choice of SIM is still shown when the customer returns, although the channel is
  // now RETAIL.
  function activateSim() {
    setSIMType(SIMTypeEnum.PLASTIC, RETAIL);
    Actioner.trigger(keyDefs.BUY_ACTIVATE_SIM, {});
    navigation.navigate('BuyActivateNewSimPage', { transition: 'slideFromRight' });
  }

  // Reports the plan, products and promo code as this render shows them. The second report takes
  // three fields out of the plan's response data, not the whole plan.
  function goOn() {
    navigation.navigate('BuyEmailPage');
    reportCart({ plan, selectedProducts, promoCode });
    const { description, price, discountedPrice } = plan.responseData;
    Actioner.trigger(keyDefs.BUY_SET_PLAN, { plan: { description, price, discountedPrice } });
  }

  // A customer who arrives with a retail SIM has the RETAIL channel but not the local flag. They
  // see no choice of SIM, but do get the add-ons, the costs without the SIM type, and the order
  // button.
  return (
    <ScrollLayout testID="buy-plan-summary" insetForFixedNavBar contentContainerStyle={styles.content}>
      <PageTitle title={AppTexts.BPSP_Title} enforceMinimumHeight={false} />
      <ChosenPlanCard plan={plan} selectedProducts={selectedProducts} />
      {(simChannel === NON_RETAIL || isSimFromShop) && (
        <NewCardSIMType
          type={simChoice}
          isEsimSupported={buy.isEsimSupported}
          setSelectedSimType={chooseSim}
          onNavigateToRetailSimFlow={activateSim}
          navigation={navigation}
        />
      )}
      {!isSimFromShop && (
        <>
          <AddOnOffers />
          <PlanSummary
            data={planSummary.data}
            isLoading={planSummary.isLoading}
            eSIM={simChoice === SIMTypeEnum.ESIM}
            showSimType={simChannel === NON_RETAIL}
            retailCredit={retailSimPrice}
            productRemovable
            onPressRemoveProduct={(line) => {
              Actioner.trigger(keyDefs.BUY_IDD, { buyIDD: 'NO' });
              buy.deselectProduct(line);
            }}
          />
          <LegalRows />
        </>
      )}
      <AppVersion />
      {isSimFromShop ? (
        <View style={styles.help}>
          <HelpLink opacity={1} onPress={openSupportChat} />
        </View>
      ) : (
        <OrderFooter testID="buy-plan-summary-footer" label={AppTexts.BPSP_NextButton} onPress={goOn} />
      )}
    </ScrollLayout>
  );
}

/**
 * The bottom padding is zero, so the content ends directly with the help link or the order footer.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
  help: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET, paddingVertical: 16, alignItems: 'flex-end' },
});
