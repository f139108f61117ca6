import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { ESIMSwapCardWithItems } from './ESIMSwapCardWithItems';
import { canCancelSwap } from './swapRules';

/** The home while the service moves to a new eSIM. */
export function TabHomeSwapPage() {
  const navigation = useAppNavigation();
  const { account, refresh } = useActivateContext('account', 'refresh');
  const order = useOrderContext((store) => store.order);
  const service = useServiceContext((store) => store.service);
  const [refreshing, setRefreshing] = useState(false);

  async function pull() {
    setRefreshing(true);
    await block(refresh, 2000);
    setRefreshing(false);
  }

  return (
    <TabLayout
      testID="home-swap"
      title={`${AppTexts.THP_Greetings} ${account.displayedName},`}
      titleStyle={styles.title}
      refreshing={refreshing}
      onRefresh={pull}
    >
      <SectionTitle paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}>{AppTexts.THP_SectionTitle}</SectionTitle>
      <WifiTracker />
      <ESIMSwapCardWithItems />
      {order.swapType && canCancelSwap(order, service) && (
        <View style={styles.bottom}>
          <Card>
            <CardLineItem
              label={AppTexts.THP_CancelSwap[order.swapType]}
              onPress={() => navigation.navigate('CancelESIMSwapPage')}
            />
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
