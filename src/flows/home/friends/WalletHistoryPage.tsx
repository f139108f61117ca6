/*
 * Lists the wallet's records page by page under a row with the balance. The two have different
 * sources: useHistory reads the records through the client, while the balance comes from the
 * service store, which is asked for the service on opening.
 */
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import type { WalletHistoryRecord } from '../../../client/records/makeWalletHistoryRecord';
import { currency } from '../../../models/formatters/currency';
import { formatDate } from '../../../models/formatters/dates';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { HistoryCard } from '../../common/history/HistoryCard';
import { HistoryList } from '../../common/history/HistoryList';
import { HistoryRow } from '../../common/history/HistoryRow';
import { useHistory } from '../../common/history/useHistory';

/**
 * The first argument is the 'everything' that useHistory is given below; the request needs only
 * the page number. The client is looked up at each call, not held from the time the module loads.
 */
const readWallet = (_: 'everything', page: number) => currentClient().getWalletHistory(page);

const renderRecord = ({ description, timestamp, value }: WalletHistoryRecord) => (
  <HistoryRow title={description} detail={formatDate(timestamp, 'dd MMMM yyyy')} value={value} />
);

/** What came into the wallet, and what it paid. */
export function WalletHistoryPage() {
  const balance = useServiceContext((store) => store.service.walletBalance);
  const history = useHistory(readWallet, 'everything');
  useOnOpen(() => ServiceContext.getState().getService());
  return (
    <HistoryCard>
      <HistoryList
        testID="wallet-history-scrollview"
        history={history}
        header={<HistoryRow isTotal title={AppTexts.WHP_HeaderLabel} value={currency(balance)} />}
        renderRow={renderRecord}
        emptyLabel={AppTexts.WHP_EmptyLabel}
        loadingLabel={AppTexts.LP_Loading}
        threshold={0.2}
      />
    </HistoryCard>
  );
}
