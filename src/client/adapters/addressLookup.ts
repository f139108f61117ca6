import { AppConfig } from '../../base/AppConfig';
import { Address, AddressSuggestion, ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';

export type AddressLookupOperations = {
  getAddressSuggestions(query: string): Outcome<AddressSuggestion[]>;
  getAddress(id: string): Outcome<Address>;
};

const { ErrorGetAddress, ErrorGetAddressSuggestions } = ErrorResponseFactory;

export const createPSMAAdapter = (http: HttpClient): AddressLookupOperations => ({
  getAddressSuggestions: (query) =>
    attemptReported(async () => {
      const maxNumberOfResults = AppConfig.constants.psmaMaxResults;
      const params = { addressType: 'mailing', dataset: 'gnaf', maxNumberOfResults, query };
      return AddressSuggestion.ConstructList((await http.get('/predictive/address', { params })).data.suggest);
    }, ErrorGetAddressSuggestions),
  getAddress: (id) =>
    attemptReported(async () => {
      const { data } = await http.get('/predictive/address/{id}', { segments: { id } });
      return Address.ConstructFromPSMAAddress(data.address);
    }, ErrorGetAddress),
});
