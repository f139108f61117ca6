/*
 * Loads the billing periods and lists the payments of one of them, page by page. On opening, the
 * first period from the server becomes the shown one. show keeps the heading and the loaded
 * payments in step, both then and when the filter page hands back another choice. useHistory holds
 * the loaded payments, and HistoryList draws its rows from it.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import type { BillingRecord } from '../../../client/records/makeBillingRecord';
import { formatDate } from '../../../models/formatters/dates';
import { makeDefaultUsagePeriod, type UsagePeriod } from '../../../models/makeUsagePeriods';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { HistoryCard } from '../../common/history/HistoryCard';
import { HistoryHeading } from '../../common/history/HistoryHeading';
import { HistoryList } from '../../common/history/HistoryList';
import { HistoryRow } from '../../common/history/HistoryRow';
import { useHistory } from '../../common/history/useHistory';
import { checkCanDownload } from './saveInvoice';

/**
 * Defined outside the component, so useHistory gets the same function at every render.
 */
const readPayments = ({ startDate, endDate }: UsagePeriod, page: number) =>
  currentClient().getBillingHistory({ startDate, endDate, page });

/**
 * PAYPAL_ACCOUNT is the one type told apart. Whatever else the record holds reads as a credit
 * card.
 */
const methodOf = ({ paymentType }: BillingRecord) =>
  `${paymentType === 'PAYPAL_ACCOUNT' ? 'PayPal' : 'Credit card'} - Automatic payment `;

const Payment = ({ payment, onPress }: { payment: BillingRecord; onPress: () => void }) => (
  <HistoryRow
    title={formatDate(payment.timestamp, 'dd MMM yyyy')}
    detail={methodOf(payment)}
    value={payment.value}
    ctaText="Invoice"
    onPress={onPress}
  >
    {payment.subitems.map(({ title, value }, i) => (
      <View key={i} style={styles.item}>
        <StyledText style={styles.product}>{`•  ${title}`}</StyledText>
        <StyledText style={styles.text}>{value}</StyledText>
      </View>
    ))}
  </HistoryRow>
);

/** What was paid in a period. Each payment leads to its invoice. */
export function BillingHistoryListPage() {
  const navigation = useAppNavigation();
  // Undefined until the request for periods has ended, and until then the heading gets null
  // instead of a period. A failed request leaves an empty list, which counts as ended.
  const [periods, setPeriods] = useState<UsagePeriod[]>();
  const [period, setPeriod] = useState(() => makeDefaultUsagePeriod(DateTime.now()));
  const payments = useHistory(readPayments);

  // Both must change together, or the heading would name one period above the payments of another.
  // restart gets next directly, since the new state can be read only from the next render on.
  function show(next: UsagePeriod) {
    setPeriod(next);
    payments.restart(next);
  }
  useOnOpen(async () => {
    const result = await currentClient().getBillingPeriods();
    const content = result.isOk() ? result.getSuccess().content : [];
    setPeriods(content);
    // Whether the request failed or gave no periods, the default period is loaded instead, so the
    // list is started in either case.
    show(content[0] ?? period);
  });

  const openFilter = () =>
    navigation.navigate('BillingHistoryFilterPage', {
      data: { billingPeriods: periods, initialSelectedPeriod: period },
      // The filter page calls this even if nothing else was chosen. Comparing the values spares
      // loading the same payments again.
      onDone: (next) => next.value !== period.value && show(next),
    });
  const openInvoice = async (item: BillingRecord) => {
    const canDownload = await checkCanDownload();
    // The permission check takes a moment, in which the customer may have left or tapped twice.
    // Navigating only while the list has the focus keeps a late answer from opening an invoice
    // over another page.
    if (navigation.isFocused()) navigation.navigate('BillingHistoryViewInvoicePage', { item, canDownload });
  };

  return (
    <HistoryCard>
      <HistoryHeading title={AppTexts.BIP_Plan} period={periods ? period : null} onFilter={openFilter} />
      <HistoryList
        testID="billing-history-scrollview"
        history={payments}
        renderRow={(payment) => <Payment payment={payment} onPress={() => void openInvoice(payment)} />}
        emptyLabel={AppTexts.BIP_EmptyLabel}
      />
    </HistoryCard>
  );
}

const styles = StyleSheet.create({
  item: { marginTop: -4, paddingHorizontal: 22, paddingBottom: 10, flexDirection: 'row', gap: 8 },
  product: { ...TextStyles.small, flex: 1 },
  text: { ...TextStyles.small },
});
