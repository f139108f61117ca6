/*
 * Turns one usage event into the title, value and extra information of a line in the history. The
 * type of the event picks a row from a table, and that row's functions read the record. A type
 * without a row still gives a line, with the title "none" and null for the rest, so an unknown
 * type doesn't break the list.
 */
import { parseDate } from './formatters/dates';
import { FormatMobile } from './formatters/FormatMobile';
import { formatDuration } from './formatters/formatDuration';

export enum UsageType {
  DOMESTIC = 'DOMESTIC',
  ROAMING = 'ROAMING',
}

export enum UsageEvent {
  CALLS = 'CALLS',
  SMS = 'SMS',
  DATA = 'DATA',
}

export type UsageHistoryRecord = {
  eventType: string;
  /** Of a call in seconds, of data in `unitType`. */
  usageDuration: number;
  unitType?: string;
  /** The other party of a call or message. */
  destinationNumber?: string;
  usageTstamp: string;
  isRoaming: boolean;
};

type Row = {
  title: string;
  roamingTitle: string;
  value: (record: UsageHistoryRecord) => string | null;
  /**
   * Left out where a kind has nothing to add; `UsageRecord.info` then gives null.
   */
  info?: (record: UsageHistoryRecord) => string;
};

const otherParty = ({ destinationNumber }: UsageHistoryRecord) => FormatMobile(destinationNumber) ?? null;

/**
 * `undefined` in the type makes the compiler insist that a lookup handles unknown event types.
 */
const rows: Record<string, Row | undefined> = {
  [UsageEvent.DATA]: {
    title: 'Data',
    roamingTitle: 'Roaming Data',
    // Joins amount and unit without converting or a space: 65 and "MB" give "65MB".
    value: ({ usageDuration, unitType }) => `${usageDuration}${unitType ?? ''}`,
  },
  [UsageEvent.SMS]: { title: 'SMS', roamingTitle: 'Roaming SMS', value: otherParty },
  [UsageEvent.CALLS]: {
    title: 'Call',
    roamingTitle: 'International Call',
    value: otherParty,
    info: ({ usageDuration }) => formatDuration(usageDuration),
  },
};

/** One line of the usage history. */
export class UsageRecord {
  private constructor(readonly responseData: UsageHistoryRecord) {}

  static Construct(record: UsageHistoryRecord) {
    return new UsageRecord(record);
  }

  static ConstructList(records: UsageHistoryRecord[]) {
    // `Construct` can be passed on its own because it doesn't use `this`.
    return records.map(UsageRecord.Construct);
  }

  private get row() {
    return rows[this.responseData.eventType];
  }

  get title() {
    if (!this.row) return 'none';
    return this.isRoaming ? this.row.roamingTitle : this.row.title;
  }

  get value() {
    return this.row?.value(this.responseData) ?? null;
  }

  get info() {
    return this.row?.info?.(this.responseData) ?? null;
  }

  get date() {
    return parseDate(this.responseData.usageTstamp);
  }

  get isRoaming() {
    return this.responseData.isRoaming;
  }
}
