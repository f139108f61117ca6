import { untilReset } from '../../base/untilReset';
import type { GreenId, Result } from '../../models/SDKModels';

type Reply = Promise<Result<GreenId>>;

/**
 * Sends one document at a time, so that no attempt is spent twice. Whoever goes back and sends the same once more gets the
 * answer that is still to come. Another document waits for it: a verified customer needs no other.
 */
export function documentsInTurn() {
  const customer = untilReset();
  let last: { content: string; reply: Reply } | null = null;

  async function sendAfter(earlier: Reply | undefined, send: () => Reply) {
    const isSameCustomer = customer.begin();
    const result = await earlier;
    const isNeedless = result && (!isSameCustomer() || (result.isOk() && result.getSuccess().isVerified));
    return isNeedless ? result : send();
  }

  return {
    send(document: object, send: () => Reply): Reply {
      const content = JSON.stringify(document);
      if (last?.content === content) return last.reply;
      const mine = { content, reply: sendAfter(last?.reply, send) };
      last = mine;
      const end = () => {
        if (last === mine) last = null;
      };
      mine.reply.then(end, end);
      return mine.reply;
    },
    reset() {
      customer.reset();
      last = null;
    },
  };
}
