import type { SpaceKey } from './types';

const pressed = '[role="checkbox"], [role="radio"], [role="tab"]';

/** The framework presses only buttons with it. */
export const letSpacePress: SpaceKey['letSpacePress'] = () =>
  document.addEventListener('keydown', (event) => {
    const { key, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
    event.preventDefault(); // which would scroll the page
    if (!event.repeat) target.click();
  });
