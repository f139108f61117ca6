/*
 * Reads the list of previous providers from a content page and tidies up the message that may
 * belong to each. The page's data is of unknown shape, so anything but a list counts as no
 * providers.
 */
import { PlanTypeEnum } from '../../base/AppEnums';

export type PreviousProviderRecord = {
  name: string;
  value: string;
  infoMessage?: string;
  /** The kind of plan whose choice the message stands under: "POSTPAID" or "PREPAID". */
  infoMessagePlacement?: string;
};

type PageEntry = { fields: { name?: string; extraData?: unknown; data?: unknown } };

const placements: Record<string, PlanTypeEnum | undefined> = {
  POSTPAID: PlanTypeEnum.POSTPAID,
  PREPAID: PlanTypeEnum.PREPAID,
};

/** The providers that a customer may bring a number from. */
export class PreviousProviderPage {
  /**
   * `data` is an object here, not a list, so `providers` gives an empty list.
   */
  static readonly EmptyConstructorParams: PageEntry = {
    fields: { name: '', extraData: null, data: { providers: [] } },
  };

  private constructor(readonly pageEntry: PageEntry) {}

  static Construct(entry: PageEntry) {
    return new PreviousProviderPage(entry);
  }

  static ConstructEmpty() {
    return new PreviousProviderPage(PreviousProviderPage.EmptyConstructorParams);
  }

  get providers() {
    const { data } = this.pageEntry.fields;
    // Checks the list alone; its entries are taken at their word.
    const records: PreviousProviderRecord[] = Array.isArray(data) ? data : [];
    return records.map((record) => ({
      ...record,
      infoMessage: record.infoMessage || undefined,
      infoMessagePlacement: placements[record.infoMessagePlacement ?? ''],
    }));
  }
}
