import { mayHaveWorked } from '../../client/failureKinds';
import type { GreenId, Result } from '../../models/SDKModels';
import { untilAppReset } from '../untilAppReset';

type Reply = Promise<Result<GreenId>>;

type Sending = {
  send(): Reply;
  /** Reads how the check stands, without sending anything. */
  ask(): Reply;
  /** How many attempts are left for such a document, as far as is known. */
  attempts(): number;
};

/**
 * Sends one document at a time, so that no attempt is spent twice. The same document sent again joins the pending request.
 * Another one waits for it: a verified customer needs no other.
 */
export function documentsInTurn() {
  let last: { content: string; reply: Reply } | null = null;
  /** The last document if its response got lost, and the attempts that were left before it. */
  let unanswered: { content: string; attempts: number } | null = null;

  async function sendOnce(content: string, { send, ask, attempts }: Sending) {
    const isSameCustomer = untilAppReset.begin();
    if (unanswered?.content === content) {
      const before = unanswered.attempts;
      unanswered = null; // without a verdict, it is sent again
      const known = await ask();
      if (attempts() < before) return known; // it was counted
    }
    const before = attempts();
    const result = await send();
    const isOpen = isSameCustomer() && !result.isOk() && mayHaveWorked(result.getFailure());
    unanswered = isOpen ? { content, attempts: before } : null;
    return result;
  }

  async function sendAfter(earlier: Reply | undefined, send: () => Reply) {
    const isSameCustomer = untilAppReset.begin();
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
