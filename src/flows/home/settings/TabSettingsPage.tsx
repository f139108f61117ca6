/*
 * Builds the settings tab: cards for the account and for referrals, rows that depend on the
 * service, ways to get help, and the logout. Two flags of the service record steer it:
 * `isActivationCompleted` is passed to the cards, while `isActive` decides whether the SIM and
 * promo code rows exist. The rows mostly open pages; the button at the end signs the customer out
 * and starts the login anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppConfig, isTestBuild } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { logOut } from '../../../start/logOut';
import { loginFlow } from '../../../start/startFlows';
import { useFreshContext } from '../../../stores/chat/FreshContext';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ButtonAction } from '../../../ui/buttons/ButtonAction';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { openLink } from '../../../ui/modal/openLink';
import { AppVersion } from '../../../ui/text/AppVersion';
import { makePromoCodeSubmit } from './redeemPromoCode';
import { referralText } from './referralText';

/** Everything that customers can set or ask, and the way out. */
export function TabSettingsPage() {
  const navigation = useAppNavigation();
  const service = useServiceContext((store) => store.service);
  const openChatModal = useFreshContext((chat) => chat.openChatModal);
  const { isActivationCompleted } = service;
  return (
    <TabLayout testID="settings" title={AppTexts.TSP_Title}>
      <AccountCard isActivationCompleted={isActivationCompleted} />
      <ReferralCard isActivationCompleted={isActivationCompleted} />
      {service.isActive && <ServiceRows />}
      <ButtonAction showSeparator onPress={openChatModal}>
        {AppTexts.TSP_HelpSupport}
      </ButtonAction>
      <ButtonAction showSeparator onPress={writeToSupport}>
        {AppTexts.TSP_Feedback}
      </ButtonAction>
      <ButtonAction showSeparator onPress={() => void openLink(AppConfig.constants.tarvelWebsite)}>
        {AppTexts.TSP_MoreTarvel}
      </ButtonAction>
      {isTestBuild && <ButtonAction onPress={() => navigation.navigate('DebugPage')}>Dev menu</ButtonAction>}
      <LogoutButton />
      <AppVersion />
    </TabLayout>
  );
}

/**
 * The rows for profile, notifications and security are active from the start, the others once the
 * activation is completed. An inactive row still gets its `onPress`, so what a press does then is
 * up to `CardTodoItem`.
 */
function AccountCard({ isActivationCompleted }: { isActivationCompleted: boolean }) {
  const navigation = useAppNavigation();
  const canRoam = useServiceContext((store) => store.canPurchaseIntlRoamingBooster);
  const hasBooster = useServiceContext((store) => store.hasActiveIntlRoamingBooster);
  // The roaming row is hidden only when the activation is completed and no booster can be bought.
  // Before the activation it is there but inactive, whatever `canRoam` says. With an active
  // booster it leads straight to the purchase summary, without one to the information first.
  const rows = [
    { label: AppTexts.TSP_Profile, iconRef: 'user', route: 'ProfilePage', isActive: true },
    { label: AppTexts.TSP_BillingInfo, iconRef: 'wallet', route: 'BillingInfoPage', isActive: isActivationCompleted },
    { label: AppTexts.TSP_PhoneService, iconRef: 'gear', route: 'PhoneServicePage', isActive: isActivationCompleted },
    {
      label: AppTexts.IRPSP_NavbarTitle,
      iconRef: 'sphere',
      route: hasBooster ? 'IntlRoamingPurchaseSummaryPage' : 'IntlRoamingInfoModalPage',
      isActive: isActivationCompleted,
      isHidden: isActivationCompleted && !canRoam,
    },
    { label: AppTexts.TSP_Notifications, iconRef: 'bell', route: 'NotificationsPage', isActive: true },
    { label: AppTexts.TSP_Security, iconRef: 'lock', route: 'SecurityPage', isActive: true },
  ] as const;
  // `isHidden` exists on the roaming row alone, and since `as const` gives each row its own type,
  // the `in` check is needed before reading it. The label serves as the key, so the roaming row
  // keeps its identity when its route changes.
  return (
    <Card testID="settings-account">
      {rows
        .filter((row) => !('isHidden' in row && row.isHidden))
        .map(({ label, iconRef, route, isActive }) => (
          <CardTodoItem
            key={label}
            label={label}
            iconRef={iconRef}
            isActive={isActive}
            onPress={() => navigation.navigate(route)}
          />
        ))}
    </Card>
  );
}

/**
 * The row looks active in both states, but before the activation it has no handler and opens
 * nothing. The text below it comes from `referralText`, which gets the same flag along with the
 * dashboard's title and template and the value of the referral code.
 */
function ReferralCard({ isActivationCompleted }: { isActivationCompleted: boolean }) {
  const navigation = useAppNavigation();
  const { CTATitle, CTAText } = useDashboardContext((dashboard) => dashboard.referAFriendPage);
  const value = useServiceContext((store) => store.referralCodeValue);
  const text = referralText({ title: CTATitle, template: CTAText, value, isActivationCompleted });
  return (
    <Card testID="settings-referral">
      <CardTodoItem
        label={AppTexts.TSP_ReferFriend}
        iconRef="family"
        isActive
        onPress={isActivationCompleted ? () => navigation.navigate('ReferFriendPage') : undefined}
      />
      <CardTextItem showSeparator text={text} />
    </Card>
  );
}

/** For a service in use, also while its eSIM still waits to be installed. */
function ServiceRows() {
  const navigation = useAppNavigation();
  const onSubmit = useServiceContext((store) => store.onSubmitSwapSIMCard);
  // React calls `makePromoCodeSubmit` itself for the first state, so `handleSubmit` is what that
  // function returns. It stays the same handler through later renders; calling the maker in the
  // render instead would give the promo code page a new one each time.
  const [handleSubmit] = useState(makePromoCodeSubmit);
  return (
    <>
      <ButtonAction showSeparator onPress={() => navigation.navigate('PromoCodeInputPage', { handleSubmit })}>
        {AppTexts.TSP_Promo}
      </ButtonAction>
      <ButtonAction showSeparator onPress={() => navigation.navigate('ReasonReplacementSIMPage')}>
        {AppTexts.TSP_OrderSim}
      </ButtonAction>
      <ButtonAction showSeparator onPress={() => navigation.navigate('SimCardScanPage', { onSubmit })}>
        {AppTexts.TSP_ActivateSim}
      </ButtonAction>
    </>
  );
}

/**
 * The active route is read at the moment of the press, before the link is opened, so the event
 * names the page the customer wrote from. Without an active route, `section` is undefined. Nothing
 * waits for the link to open.
 */
function writeToSupport() {
  Actioner.trigger(keyDefs.CONTACT_US, { method: 'Chat', section: NavigationService.getActiveRoute()?.routeName });
  void openLink(AppConfig.constants.helpWebsiteNewTicket);
}

function LogoutButton() {
  // The page goes with the sign-in, and its next visitor gets a button of his own.
  const [isLeaving, setIsLeaving] = useState(false);
  // The order matters: `logOut` has to finish before the login begins, so that the new flow
  // doesn't start on a session that is still being ended. `loginFlow` isn't awaited, so `LOGOUT`
  // is announced once the flow has been started, not when the customer has signed in again.
  async function leave() {
    setIsLeaving(true);
    await logOut();
    void loginFlow();
    Actioner.trigger(keyDefs.LOGOUT);
  }
  return (
    <ButtonRounded testID="logout-button" isLoading={isLeaving} onPress={() => void leave()} style={styles.logout}>
      {AppTexts.TSP_LogoutButton}
    </ButtonRounded>
  );
}

const styles = StyleSheet.create({ logout: { marginTop: 40 } });
