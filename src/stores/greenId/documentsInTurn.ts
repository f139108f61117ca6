import { isAnswerLost } from '../../client/failureKinds';
import type { GreenId, Result } from '../../models/SDKModels';
import { customer } from '../customer';

type Reply = Promise<Result<GreenId>>;

type Sending = {
  send(): Reply;
  /** Reads how the check stands, without sending anything. */
  ask(): Reply;
  /** How many attempts are left for such a document, as far as is known. */
  attempts(): number;
};

/**
 * Sends one document at a time, so that no attempt is spent twice. Whoever goes back and sends the same once more gets the
 * answer that is still to come. Another document waits for it: a verified customer needs no other.
 */
export function documentsInTurn() {
  let last: { content: string; reply: Reply } | null = null;
  /** The last document, when it got no answer, and the attempts that were left before it. */
  let unanswered: { content: string; attempts: number } | null = null;

  async function sendOnce(content: string, { send, ask, attempts }: Sending) {
    const isSameCustomer = customer.begin();
    if (unanswered?.content === content) {
      const before = unanswered.attempts;
      unanswered = null; // the verdict may never come, and then it is sent again
      const known = await ask();
      if (attempts() < before) return known; // it has counted all the same
    }
    const before = attempts();
    const result = await send();
    const isOpen = isSameCustomer() && !result.isOk() && isAnswerLost(result.getFailure());
    unanswered = isOpen ? { content, attempts: before } : null;
    return result;
  }

  async function sendAfter(earlier: Reply | undefined, send: () => Reply) {
    const isSameCustomer = customer.begin();
    const result = await earlier;
    const isNeedless = result && (!isSameCustomer() || (result.isOk() && result.getSuccess().isVerified));
    return isNeedless ? result : send();
  }

  return {
    send(document: object, sending: Sending): Reply {
      const content = JSON.stringify(document);
      if (last?.content === content) return last.reply;
      const mine = { content, reply: sendAfter(last?.reply, () => sendOnce(content, sending)) };
      last = mine;
      const end = () => {
        if (last === mine) last = null;
      };
      mine.reply.then(end, end);
      return mine.reply;
    },
    reset() {
      last = null;
      unanswered = null;
    },
  };
}
