import { untilReset } from '../base/untilReset';
import type { Result } from '../models/SDKModels';

/** What a store loads for one customer. A reply that comes after the reset belongs to nobody and is not kept. */
export function ofSameCustomer() {
  const customer = untilReset();
  return {
    ...customer,
    async load<Value, Problem>(
      request: Promise<Result<Value, Problem>>,
      keep: (value: Value) => void,
      isSame = customer.begin(),
    ) {
      const result = await request;
      if (isSame() && result.isOk()) keep(result.getSuccess());
      return result;
    },
  };
}
