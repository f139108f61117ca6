import { onBackButton } from '../backButton/index.web';

type Sheet = {
  title: string;
  text?: string;
  /** The first one agrees. */
  buttons: string[];
  /** Closes the sheet from outside. */
  closing?: AbortSignal;
};

const looks = {
  sheet: 'border: 0; border-radius: 20px; padding: 24px; box-sizing: border-box; width: min(320px, 90vw)',
  form: 'display: grid; gap: 12px; font: 16px/1.4 EuclidCircularA-Regular, sans-serif; color: #121252',
  title: 'font-size: 20px; font-weight: normal; margin: 0',
  text: 'margin: 0 0 8px; white-space: pre-line; overflow-wrap: anywhere',
  first:
    'font: inherit; padding: 12px; border-radius: 24px; border: 1px solid #121252; background: #121252; color: #fff',
  other:
    'font: inherit; padding: 12px; border-radius: 24px; border: 1px solid #cacccd; background: none; color: inherit',
};

function make(tag: string, look: keyof typeof looks, textContent = '') {
  const element = Object.assign(document.createElement(tag), { textContent });
  element.style.cssText = looks[look];
  return element;
}

/**
 * Stands in the browser for the screens that the phone or a service shows over the app. Resolves the pressed button, or
 * null when the sheet was closed without one. Where nobody could press, the first button counts.
 */
export function showSheet({ title, text, buttons, closing }: Sheet): Promise<string | null> {
  if (typeof HTMLDialogElement === 'undefined') return Promise.resolve(buttons[0]);
  document.querySelector<HTMLDialogElement>(`dialog[aria-label="${CSS.escape(title)}"]`)?.close(); // phones show each but once
  const sheet = make('dialog', 'sheet') as HTMLDialogElement;
  sheet.ariaLabel = title;
  const form = make('form', 'form') as HTMLFormElement;
  form.method = 'dialog';
  form.append(make('h2', 'title', title));
  if (text) form.append(make('p', 'text', text));
  for (const [i, label] of buttons.entries()) {
    form.append(Object.assign(make('button', i ? 'other' : 'first', label), { value: label }));
  }
  sheet.append(form);
  document.body.append(sheet);
  sheet.showModal();
  const backButton = onBackButton(() => {
    sheet.close();
    return true;
  });
  closing?.addEventListener('abort', () => sheet.close());
  return new Promise((resolve) => {
    sheet.addEventListener('close', () => {
      backButton.remove();
      resolve(sheet.returnValue || null);
      sheet.remove();
    });
  });
}
