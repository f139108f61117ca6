import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderTypeEnum, SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { ActivateContext, useActivateContext } from '../../../stores/activate/ActivateContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTracker } from '../../../ui/cards/sim/CardTracker';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import {
  ErrorFatal,
  ErrorPortingTimeout,
  ErrorProviderMismatch,
  ErrorRetry,
  ErrorSMSCode1,
  ErrorSMSCode2,
  NewNumberActivationInProgress,
  NewNumberCardWithItems,
  PortNumberCardWithItems,
  PortNumberPortingInProgress,
  PortNumberSMSSent,
  PortNumberWaiting,
} from './CardIndex';
import { homeContent } from './homeContent';
import { useReloadEvery } from './useReloadEvery';

const MINUTE = 60_000;

const cards = {
  ErrorFatal,
  ErrorPortingTimeout,
  ErrorProviderMismatch,
  ErrorRetry,
  ErrorSMSCode1,
  ErrorSMSCode2,
  NewNumberActivationInProgress,
  NewNumberCardWithItems,
  PortNumberCardWithItems,
  PortNumberPortingInProgress,
  PortNumberSMSSent,
  PortNumberWaiting,
};

function SIMTracker() {
  const { simChannel, simCardTrackerStatus, trackingUrl, deliveryETA } = useActivateContext(({ order }) => order);
  return (
    <CardTracker
      title={simChannel === SIMChannelEnum.NON_RETAIL ? AppTexts.CT_Title : null}
      status={simCardTrackerStatus}
      trackingUrl={trackingUrl}
      date={deliveryETA}
      simChannel={simChannel}
    />
  );
}

/** Nothing is known of the customer yet. */
function NotLoaded() {
  useOnOpen(() => ActivateContext.getState().refresh());
  useReloadEvery(10_000);
  return <Card testID="activation-loading" isLoading />;
}

/** The home from the order to the working SIM. */
export function TabHomeActivatePage() {
  const navigation = useAppNavigation();
  const { order, account, activateState, canChangeOrder, refresh } = useActivateContext(
    'order',
    'account',
    'activateState',
    'canChangeOrder',
    'refresh',
  );
  const [refreshing, setRefreshing] = useState(false);
  const hasBeenInFront = useRef(false);
  useReloadEvery(order.orderType === OrderTypeEnum.NEW_NUMBER ? MINUTE : 5 * MINUTE);

  useFocusEffect(
    useCallback(() => {
      if (hasBeenInFront.current) void refresh();
      hasBeenInFront.current = true;
    }, [refresh]),
  );

  async function pull() {
    setRefreshing(true);
    await block(refresh, 2000);
    setRefreshing(false);
  }

  const content = homeContent(activateState, order.simType);
  const CurrentCard = content ? cards[content.card] : NotLoaded;
  return (
    <TabLayout
      testID="home-activate"
      title={`${AppTexts.THP_Greetings} ${account.displayedName},`}
      titleStyle={styles.title}
      refreshing={refreshing}
      onRefresh={pull}
    >
      <SectionTitle paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}>{AppTexts.THP_SectionTitle}</SectionTitle>
      {content?.tracker === 'delivery' && <SIMTracker />}
      {content?.tracker === 'wifi' && <WifiTracker />}
      <CurrentCard />
      {canChangeOrder && (
        <View style={styles.bottom}>
          <Card>
            <CardLineItem label={AppTexts.THP_OrderChange} onPress={() => navigation.navigate('ChangeOrderPage')} />
          </Card>
        </View>
      )}
    </TabLayout>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: AppDimensions.HORIZONTAL_INSET_LARGE },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
