/*
 * Wraps raw suggestion records so that the address is formatted each time it is read, while
 * `responseData` keeps the text as it was received.
 */
import { formatAddress } from './formatters/formatAddress';

export type AddressSuggestionRecord = { address: string; id: string };

/** One line of the address-lookup service's suggestions. */
export class AddressSuggestion {
  private constructor(readonly responseData: AddressSuggestionRecord) {}

  static Construct(record: AddressSuggestionRecord) {
    return new AddressSuggestion(record);
  }

  static ConstructList(records: AddressSuggestionRecord[]) {
    return records.map(AddressSuggestion.Construct);
  }

  get address() {
    return formatAddress(this.responseData.address);
  }

  get id() {
    return this.responseData.id;
  }
}
