/*
 * Labels and formats the usage of one kind over a period, and compares two periods. The type in a
 * record is first translated into a `UsageEvent`, which then selects the label, the format and the
 * empty record from a second table. The finders search a list by that translated type and fall
 * back to the empty record, so their callers get a total even without a list.
 */
import { convertKbToGb } from './formatters/convertKbToGb';
import { formatDuration } from './formatters/formatDuration';
import { UsageEvent } from './UsageRecord';

/** `value` counts kilobytes, seconds or messages. */
export type UsageTotalRecord = { type: string; unit: string; value: number };

const events: Record<string, UsageEvent | undefined> = {
  data: UsageEvent.DATA,
  calls: UsageEvent.CALLS,
  messages: UsageEvent.SMS,
};

/**
 * The `type` of each empty record must be a key of `events`. Otherwise an empty total would lose
 * its kind, and show "0" instead of, say, "0 SMS".
 */
const kinds = {
  [UsageEvent.DATA]: {
    label: 'Data',
    show: (kilobytes: number) => `${convertKbToGb(kilobytes)} GB`,
    empty: { type: 'data', unit: 'kb', value: 0 },
  },
  [UsageEvent.CALLS]: {
    label: 'Calls',
    show: formatDuration,
    empty: { type: 'calls', unit: 'minutes', value: 0 },
  },
  [UsageEvent.SMS]: {
    label: 'Text',
    show: (count: number) => `${count} SMS`,
    empty: { type: 'messages', unit: 'number', value: 0 },
  },
};

/** What was used of one kind over a period. */
export class UsageTotal {
  static readonly EmptyConstructorParams: UsageTotalRecord = { type: '', unit: '', value: 0 };

  private constructor(readonly responseData: UsageTotalRecord) {}

  static Construct(record: UsageTotalRecord) {
    return new UsageTotal(record);
  }

  static ConstructList(records: UsageTotalRecord[]) {
    return records.map(UsageTotal.Construct);
  }

  static ConstructEmpty(kind?: UsageEvent) {
    return new UsageTotal(kind ? kinds[kind].empty : UsageTotal.EmptyConstructorParams);
  }

  /** Finds the total of a kind; an empty one when there is none. */
  static GetType(kind: UsageEvent) {
    // Returns a function that remembers the kind. When a kind occurs twice, the first total wins.
    return (totals?: UsageTotal[] | null) =>
      totals?.find((total) => total.type === kind) ?? UsageTotal.ConstructEmpty(kind);
  }

  /**
   * Made once, as the class is set up. Static methods exist before static fields get their values,
   * so `GetType` can be called here.
   */
  static readonly GetData = UsageTotal.GetType(UsageEvent.DATA);
  static readonly GetCalls = UsageTotal.GetType(UsageEvent.CALLS);
  static readonly GetText = UsageTotal.GetType(UsageEvent.SMS);

  get type() {
    // Null for a type that `events` doesn't list; `label` and `value` depend on this.
    return events[this.responseData.type] ?? null;
  }

  get rawValue() {
    return this.responseData.value;
  }

  get label() {
    return this.type ? kinds[this.type].label : '';
  }

  get value() {
    return this.type ? kinds[this.type].show(this.rawValue) : '0';
  }

  /** The change against the period before, in whole percent. */
  getPercentageChange(previous: UsageTotal) {
    if (this.isEmpty(previous)) return 0;
    // From 3 to 2 is -33.3 percent, rounded to -33. The check above keeps a 0 out of the division.
    return Math.round(((this.rawValue - previous.rawValue) / previous.rawValue) * 100);
  }

  /** Whether the period before has nothing to compare with. */
  isEmpty(previous: UsageTotal) {
    return previous.rawValue === 0;
  }
}
