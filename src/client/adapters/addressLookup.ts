/*
 * Finds postal addresses in two requests: typed text gives a list of suggestions, and an id gives
 * one full address. Both take their result straight from the reply's body, without the `payload`
 * step of the back-end adapters.
 */
import { AppConfig } from '../../base/AppConfig';
import { Address, AddressSuggestion, ErrorResponseFactory } from '../../models/SDKModels';
import { attemptReported } from '../attempt';
import type { HttpClient } from '../http';

const { ErrorGetAddress, ErrorGetAddressSuggestions } = ErrorResponseFactory;

export const createPSMAAdapter = (http: HttpClient) => ({
  getAddressSuggestions: (query: string) =>
    attemptReported(async () => {
      const maxNumberOfResults = AppConfig.constants.psmaMaxResults;
      const params = { addressType: 'mailing', dataset: 'gnaf', maxNumberOfResults, query };
      return AddressSuggestion.ConstructList((await http.get('/predictive/address', { params })).data.suggest);
    }, ErrorGetAddressSuggestions),
  getAddress: (id: string) =>
    attemptReported(async () => {
      // The id fills the `{id}` placeholder in the path, so it travels as a path segment and not
      // as a query parameter.
      const { data } = await http.get('/predictive/address/{id}', { segments: { id } });
      return Address.ConstructFromPSMAAddress(data.address);
    }, ErrorGetAddress),
});
