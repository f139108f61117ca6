/*
 * Shows the usage of the chosen period in three tabs below a common heading. useUsage holds the
 * choice, the totals and one history for each tab, while the page itself only remembers which tab
 * is open. The tab decides which history is shown and which figure is taken from the totals. Data
 * appears as a chart in a scroll view, messages and calls as a list, and both carry the same kind
 * of total row on top. The filter page returns a new choice through usage.choose.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { formatDate } from '../../../models/formatters/dates';
import { UsageTotal } from '../../../models/SDKModels';
import { UsageEvent, type UsageRecord, UsageType } from '../../../models/UsageRecord';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { HistoryCard } from '../../common/history/HistoryCard';
import { HistoryHeading } from '../../common/history/HistoryHeading';
import { HistoryList } from '../../common/history/HistoryList';
import { HistoryRow } from '../../common/history/HistoryRow';
import { DataTab } from './DataTab';
import { useUsage } from './useUsage';

/**
 * The values are also the names on the tabs, which appear in the order given here.
 */
export enum TabsEnum {
  DATA = 'Data',
  SMS = 'SMS',
  CALLS = 'Calls',
}

/**
 * The totals are read once for all tabs, and event picks the figure that belongs to the open one.
 * Switching tabs therefore needs no new request for a total.
 */
const tabs = {
  [TabsEnum.DATA]: { header: AppTexts.UHGP_DataHeader, event: UsageEvent.DATA },
  [TabsEnum.SMS]: { header: AppTexts.UHLP_SMSHeader, event: UsageEvent.SMS },
  [TabsEnum.CALLS]: { header: AppTexts.UHLP_CallsHeader, event: UsageEvent.CALLS },
};

/**
 * This stands outside the page so that the list gets the same function at every render.
 */
const renderRecord = ({ title, date, value, info }: UsageRecord) => (
  <HistoryRow title={title} detail={formatDate(date, 'dd/MM/yy - HH:mm')} value={value} info={info} />
);

/** What was used in a period: data by the day, messages and calls one by one. */
export function UsageHistoryGraphPage() {
  const navigation = useAppNavigation();
  const { showRoaming } = useRouteParams<'UsageHistoryGraphPage'>();
  const [tab, setTab] = useState(TabsEnum.DATA);
  // showRoaming only decides what is shown at first. Afterwards the type comes from usage.choice,
  // since the filter may have changed it.
  const usage = useUsage(showRoaming ? UsageType.ROAMING : UsageType.DOMESTIC);
  const { usageType, usagePeriod } = usage.choice;
  const isRoaming = usageType === UsageType.ROAMING;
  const { header, event } = tabs[tab];

  // The filter page keeps the choose function of this render, which goes by the periods known when
  // the filter was opened, even if they arrive while it is open.
  const openFilter = () =>
    navigation.navigate('UsageHistoryFilterPage', {
      data: { selectedUsagePeriod: usagePeriod, usageType, usagePeriodsData: usage.periods },
      onDone: usage.choose,
    });

  const { totals } = usage;
  // Needed here for its load state alone; the views below get their histories directly.
  const rows = { [TabsEnum.DATA]: usage.data, [TabsEnum.SMS]: usage.messages, [TabsEnum.CALLS]: usage.calls }[tab];
  const isTotalMissing = totals.load === 'failed' && rows.load !== 'failed'; // else the rows offer to try both again
  // A press on the failed total reads only the totals again and leaves the rows as they are. While
  // the totals are still loading, the row has its title but an empty value.
  const headerRow = isTotalMissing ? (
    <HistoryRow isTotal title={header} detail="Something went wrong." value="Try again" onPress={totals.again} />
  ) : (
    <HistoryRow isTotal title={header} value={totals.isComplete ? UsageTotal.GetType(event)(totals.rows).value : ''} />
  );
  // The heading's period has three states: undefined for roaming, which is shown as a whole, null
  // while the periods aren't known yet, and otherwise the chosen one. The key on the list makes
  // React build a new one when the customer goes from messages to calls, so that no state such as
  // the scroll position is carried over.
  return (
    <HistoryCard below={110} footer={<StyledText style={styles.footer}>{AppTexts.UHGP_FooterText}</StyledText>}>
      <HistoryHeading
        title={isRoaming ? AppTexts.UHGP_RoamingTitle : AppTexts.UHGP_PlanTitle}
        period={isRoaming ? undefined : usage.periods ? usagePeriod : null}
        onFilter={openFilter}
      />
      <View role="tablist" style={styles.tabs}>
        {Object.values(TabsEnum).map((name) => (
          <TouchableOpacityActionWrapper
            key={name}
            accessibilityRole="tab"
            aria-selected={name === tab}
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={() => setTab(name)}
            style={[styles.tab, name === tab && styles.active]}
          >
            <StyledText style={[styles.name, name === tab && styles.activeName]}>{name}</StyledText>
          </TouchableOpacityActionWrapper>
        ))}
      </View>
      {tab === TabsEnum.DATA ? (
        <ScrollView showsVerticalScrollIndicator={false} style={styles.data}>
          {headerRow}
          <DataTab history={usage.data} />
        </ScrollView>
      ) : (
        <HistoryList
          key={tab}
          testID="usage-scrollview"
          history={tab === TabsEnum.SMS ? usage.messages : usage.calls}
          header={headerRow}
          renderRow={renderRecord}
          emptyLabel={AppTexts.UHLP_EmptyLabel}
        />
      )}
    </HistoryCard>
  );
}

/**
 * The data view takes no more height than its content needs, but may shrink when the card has less
 * room, and then it scrolls.
 */
const styles = StyleSheet.create({
  tabs: { width: '100%', paddingHorizontal: 22, marginTop: 4, marginBottom: 6, flexDirection: 'row', gap: 8 },
  tab: {
    flex: 1,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GREY,
  },
  active: { backgroundColor: Colors.SALMON },
  name: { ...TextStyles.smallStrong },
  activeName: { color: Colors.WHITE },
  data: { width: '100%', flexGrow: 0, flexShrink: 1 },
  footer: { ...TextStyles.fine, marginHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
});
