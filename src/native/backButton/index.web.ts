import type { BackButton } from './types';

const { history } = globalThis;
let handlers: (() => boolean)[] = [];

/** Keeps one spare entry, so that the browser's back button stays in the app and plays the phone's. */
const keepEntry = () => history?.pushState({ app: true }, '');

function onPop() {
  const isHandled = [...handlers].reverse().some((handler) => handler());
  if (isHandled) keepEntry();
  else history.back(); // on the last page the phone leaves the app, and so does the browser
}

if (history) {
  keepEntry();
  globalThis.addEventListener('popstate', onPop);
}

export const onBackButton: BackButton['onBackButton'] = (handler) => {
  handlers = [...handlers, handler];
  return {
    remove() {
      handlers = handlers.filter((other) => other !== handler);
    },
  };
};
