/** Adds a piece of the phone's own interface, above the app and its modals. */
export function addOverlay(testId: string, css: string): HTMLElement {
  const overlay = createElement('div', `position:fixed;z-index:100000;font:14px system-ui,sans-serif;${css}`);
  overlay.dataset.testid = testId;
  document.body.append(overlay);
  return overlay;
}

export function createElement<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, css: string, text = '') {
  const element = document.createElement(tag);
  element.style.cssText = css;
  element.textContent = text;
  return element;
}

export function showToast(message: string) {
  const toast = addOverlay(
    'systemToast',
    'left:24px;right:24px;bottom:72px;width:fit-content;margin:auto;padding:10px 16px;border-radius:20px;' +
      'background:#323232;color:#fff;text-align:center;pointer-events:none',
  );
  toast.role = 'status';
  toast.textContent = message;
  setTimeout(() => toast.remove(), 2000);
}

export function showDialog(
  testId: string,
  content: HTMLElement[],
  buttons: { text: string; onPress?: () => void }[],
) {
  const overlay = addOverlay(testId, 'inset:0;display:grid;place-items:center;background:#0008');
  overlay.role = 'alertdialog';
  // An open modal of the app would pull the focus back out of the dialog.
  [...document.querySelectorAll('[aria-modal="true"]')].at(-1)?.append(overlay);
  const row = createElement('div', 'display:flex;justify-content:flex-end;gap:8px');
  for (const { text, onPress } of buttons) {
    const button = createElement(
      'button',
      'border:0;background:none;padding:8px;color:#0a58ca;font:inherit',
      text,
    );
    button.onclick = () => {
      overlay.remove();
      onPress?.();
    };
    row.append(button);
  }
  const box = createElement(
    'div',
    'display:grid;gap:12px;width:240px;padding:20px;border-radius:12px;background:#fff',
  );
  box.append(...content, row);
  overlay.append(box);
}

/** False on a covered screen or tab, which stays mounted. */
export function isOnTopScreen(element: Element | null): boolean {
  return element !== null && element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"]');
}

/** On the web, a view's ref is its element. */
export function elementOf(ref: unknown): HTMLElement | null {
  return ref instanceof HTMLElement ? ref : null;
}
