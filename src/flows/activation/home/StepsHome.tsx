/*
 * Lays out a tab page with a greeting, a section title, the cards passed in as children and, at
 * the foot, an optional link to another page. It keeps no state of its own: the name and the
 * refresh come from the activation store. The caller decides through `change` whether the link is
 * there, what it says and where it leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { usePullToRefresh } from '../../../ui/hooks/usePullToRefresh';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { greeting } from '../../common/greeting';

type Props = {
  testID: string;
  /**
   * Stands between the section title and the link, in the order in which the caller gives it.
   */
  children: ReactNode;
  /** The way to think better of it, at the foot. */
  change: { label: string; route: 'ChangeOrderPage' | 'CancelESIMSwapPage' } | null;
};

/** The frame of a home on which the customer still has something to do. */
export function StepsHome({ testID, children, change }: Props) {
  const navigation = useAppNavigation();
  const name = useActivateContext(({ account }) => account.displayedName);
  // Goes to usePullToRefresh, whose props are spread last on the layout and so win over props of
  // the same name before them.
  const refresh = useActivateContext((activation) => activation.refresh);
  return (
    <TabLayout testID={testID} title={greeting(name)} titleStyle={styles.title} {...usePullToRefresh(refresh)}>
      <SectionTitle paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}>{AppTexts.THP_SectionTitle}</SectionTitle>
      {children}
      {change && (
        <View style={styles.bottom}>
          <Card>
            <CardLineItem label={change.label} onPress={() => navigation.navigate(change.route)} />
          </Card>
        </View>
      )}
    </TabLayout>
  );
}

/**
 * `bottom` grows into the height that the cards leave free and puts its content at the end of it,
 * which keeps the link at the foot when there are few cards.
 */
const styles = StyleSheet.create({
  title: { marginLeft: AppDimensions.HORIZONTAL_INSET_LARGE },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
