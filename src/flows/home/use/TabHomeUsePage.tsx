/*
 * Builds the home tab from a ranked list of card names. Facts from the service store go through
 * homeCards, and each name that comes back is looked up in a table of components and drawn in that
 * order. The cards take no props and read the stores themselves. Two hooks keep the page current:
 * one reloads the service when the tab is focused again, the other clears old purchase
 * notifications when the app returns.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { CardDonateData } from '../../../ui/cards/impact/CardDonateData';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { useOnAppReturnIfStale } from '../../../ui/hooks/useOnAppReturnIfStale';
import { usePullToRefresh } from '../../../ui/hooks/usePullToRefresh';
import { greeting } from '../../common/greeting';
import { reloadServiceInUse } from '../../common/reloadServiceInUse';
import { PlanCard } from '../plan/PlanCard';
import { keepPushRegistered } from '../push/pushRegistration';
import { BoosterUsageSegment } from './BoosterUsageSegment';
import { CardHasIDD } from './CardHasIDD';
import { type HomeCard, homeCards } from './homeCards';
import { IDDAndIntlRoamingUpsellSegment } from './IDDAndIntlRoamingUpsellSegment';
import { ImpactCard } from './ImpactCard';
import { WalletCard } from './WalletCard';

/**
 * CardDonateData takes navigation as a prop, which only a hook can supply, so it needs a component
 * around it to fit the table below.
 */
function DonateCard() {
  return <CardDonateData navigation={useAppNavigation()} />;
}
const IDDCard = () => <CardHasIDD text={AppTexts.THP_HasIDDTitle} label={AppTexts.THP_HasIDDLabel} />;

/**
 * The Record type ties this table to the keys ranked in homeCards: a card added there doesn't
 * compile until it has a component here.
 */
const cards: Record<HomeCard, () => React.ReactNode> = {
  plan: PlanCard,
  donate: DonateCard,
  impact: ImpactCard,
  hasIDD: IDDCard,
  boosters: BoosterUsageSegment,
  offers: IDDAndIntlRoamingUpsellSegment,
  friends: WalletCard,
};

/** Reloads what the home shows when the customer comes back to it. The start has loaded it for the first time. */
function useReloadOnReturn() {
  // A ref and not state, because changing it must not draw the page again.
  const hasBeenInFront = useRef(false);
  // The empty dependency list keeps the callback the same between renders. A new one each time
  // would make useFocusEffect run again, and so reload, on every render in front.
  useFocusEffect(
    useCallback(() => {
      // The first focus finds false and loads nothing; from the second on, the service is reloaded
      // and the push registration follows once that has succeeded.
      if (hasBeenInFront.current) void reloadServiceInUse().then(keepPushRegistered);
      hasBeenInFront.current = true;
    }, []),
  );
}

/** News of a purchase goes at the next return, unless that leads back to the purchase, as from the bank's app. */
function useNewsUntilReturn() {
  const navigation = useAppNavigation();
  useOnAppReturnIfStale(async () => {
    // Undefined when no navigator lies around this one; then the notifications stay as they are.
    const tabs = navigation.getParent();
    if (!tabs || !(await isStillOn(tabs))) return;
    ServiceContext.setState({ upgradeNotification: null, addonNotification: null, donateNotification: null });
  });
}

/** What customers open every day: what is left, what comes next, what needs attention. */
export function TabHomeUsePage() {
  const name = useAccountContext((store) => store.account.displayedName);
  const order = homeCards(
    useServiceContext((store) => ({
      isRoaming: store.service.isRoaming,
      hasActiveIntlRoamingBooster: store.hasActiveIntlRoamingBooster,
      hasActiveIDDAddon: store.hasActiveIDDAddon,
      myDataBank: store.myDataBank,
      planState: store.planState,
    })),
  );
  // The same reload as on return, here started by the customer's pull; its props are spread into
  // the layout.
  const pull = usePullToRefresh(reloadServiceInUse);
  useReloadOnReturn();
  useNewsUntilReturn();

  return (
    <TabLayout testID="home" title={greeting(name)} hasSmallTitle showNumber={false} {...pull}>
      {order.map((card) => {
        // The capital letter matters: JSX takes a lower-case name for a built-in element.
        const Card = cards[card];
        // Keyed by name and not by position, so a card keeps its state when the order changes, for
        // example on arriving overseas.
        return <Card key={card} />;
      })}
    </TabLayout>
  );
}
