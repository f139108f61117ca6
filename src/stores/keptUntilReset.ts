import { untilReset } from '../base/untilReset';
import type { Result } from '../models/SDKModels';

/** Keeps what is loaded, unless a reset comes before the reply, which then belongs to nobody. */
export function keptUntilReset() {
  const resets = untilReset();
  return {
    ...resets,
    async load<Value, Problem>(
      request: Promise<Result<Value, Problem>>,
      keep: (value: Value) => void,
      isSame = resets.begin(),
    ) {
      const result = await request;
      if (isSame() && result.isOk()) keep(result.getSuccess());
      return result;
    },
  };
}
