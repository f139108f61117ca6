import type { DateTime } from 'luxon';

/** One entry of the wallet's history; `value` is the amount with its sign. */
export type WalletHistoryRecord = { timestamp: DateTime; amount: number; value: string; description: string };
