export type AlertButton = { text: string; style?: 'cancel'; onPress?: () => void };

const make = (tag: string, text: string, style: string) => {
  const element = Object.assign(document.createElement(tag), { textContent: text });
  element.style.cssText = style;
  return element;
};

/** Browsers name no buttons in their own dialogs, so this one is drawn, after the likeness of a phone's. */
export const showAlert = (title: string, message: string, buttons: AlertButton[]) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'margin:auto;width:300px;padding:24px 24px 12px;border:0;border-radius:16px;font:15px/20px WorkSans-Regular,sans-serif';
  dialog.setAttribute('aria-label', title);
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.append(make('h2', title, 'font:18px/24px WorkSans-SemiBold,sans-serif'));
  if (message) dialog.append(make('p', message, 'margin-top:8px'));
  const row = make('div', '', 'display:flex;justify-content:flex-end;gap:8px;margin-top:16px');
  for (const { text, onPress } of buttons) {
    const button = make('button', text, 'padding:12px 16px;font:15px/20px WorkSans-SemiBold,sans-serif');
    button.addEventListener('click', () => {
      dialog.remove();
      onPress?.();
    });
    row.append(button);
  }
  dialog.append(row);
  document.body.append(dialog);
  dialog.showModal();
};
