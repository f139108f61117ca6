/**
 * Asks in a browser dialog whether to pay, and turns the pressed button into true or false. The
 * form's method "dialog" closes the dialog and leaves the button's value in returnValue, which
 * askPayPal reads on closing.
 */
const sheet = `
  <form method="dialog" style="font: 16px Figtree, sans-serif; display: grid; gap: 16px; width: 260px">
    <strong style="font-size: 20px">PayPal</strong>
    <span>On a phone, PayPal's own sheet opens here. Pay as demo@paypal.example?</span>
    <button value="agree" style="padding: 12px; border-radius: 24px; border: 0; background: #0b4ea2; color: #fff">Agree &amp; continue</button>
    <button value="cancel" style="padding: 12px; border-radius: 24px; border: 1px solid #999; background: none">Cancel</button>
  </form>`;

/** Stands for PayPal's sheet in the browser. Resolves whether the customer agreed. */
export function askPayPal(): Promise<boolean> {
  const { document } = globalThis;
  // Without a page nobody could press, so the answer is yes.
  if (!document) return Promise.resolve(true);
  const dialog = document.createElement('dialog');
  dialog.style.cssText = 'border: 0; border-radius: 20px; padding: 24px';
  dialog.innerHTML = sheet;
  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    // Escape ends here as well: no button has set returnValue, so the promise resolves to false.
    dialog.addEventListener('close', () => {
      resolve(dialog.returnValue === 'agree');
      dialog.remove();
    });
  });
}
