import type { OnEscape } from './types';

let handlers: (() => boolean)[] = [];

globalThis.document?.addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') [...handlers].reverse().some((handler) => handler());
});

export const onEscape: OnEscape = (handler) => {
  handlers = [...handlers, handler];
  return {
    remove() {
      handlers = handlers.filter((other) => other !== handler);
    },
  };
};
