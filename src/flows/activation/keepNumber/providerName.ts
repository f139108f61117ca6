import { AppTexts } from '../../../base/AppTexts';
import type { PreviousProviderRecord } from '../../../models/content/PreviousProviderPage';

/** How texts call the provider that the customer has chosen. */
export const providerName = (provider: Pick<PreviousProviderRecord, 'name' | 'value'> | null) =>
  provider?.name && provider.value !== 'other' ? provider.name : AppTexts.APTP_DefaultProviderName;
