import type { Address, AddressSuggestion } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';

export type AddressLookupOperations = {
  getAddressSuggestions(query: string): Outcome<AddressSuggestion[]>;
  getAddress(id: string): Outcome<Address>;
};
