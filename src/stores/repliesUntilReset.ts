import { untilReset } from '../base/untilReset';
import type { Result } from '../models/SDKModels';

/** `untilReset` for stores: `load` drops responses that arrive after a reset. */
export function repliesUntilReset() {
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
