import type { OnEscape } from './types';

let handlers: (() => boolean)[] = [];

/** What lies over the whole app, such as the card scanner or a question of the browser, closes itself. */
const cover = 'body > dialog[open], body > :not(#root) [role="dialog"]';

function hear({ key, isComposing }: KeyboardEvent) {
  if (key !== 'Escape' || isComposing || document.querySelector(cover)) return;
  [...handlers].reverse().some((handler) => handler());
}

globalThis.document?.addEventListener('keydown', hear, true); // text fields keep their keys from everybody who hears later

export const onEscape: OnEscape = (handler) => {
  handlers = [...handlers, handler];
  return {
    remove() {
      handlers = handlers.filter((other) => other !== handler);
    },
  };
};
