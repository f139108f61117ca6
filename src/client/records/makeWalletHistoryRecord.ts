import type { DateTime } from 'luxon';
import { currency } from '../../models/formatters/currency';
import { parseDate } from '../../models/formatters/dates';

/** An entry of the wallet as the back end sends it. */
export type WalletRow = { tstamp: string; description: string; amount: number; entryType: string };

/** An entry of the wallet as its history shows it: `value` is the amount with its sign. */
export type WalletHistoryRecord = { timestamp: DateTime; amount: number; value: string; description: string };

export const makeWalletHistoryRecord = ({
  tstamp,
  description,
  amount,
  entryType,
}: WalletRow): WalletHistoryRecord => ({
  timestamp: parseDate(tstamp),
  amount,
  value: `${entryType === 'credit' ? '+' : '-'} ${currency(amount)}`,
  description,
});
