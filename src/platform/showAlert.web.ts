export type AlertButton = { text: string; style?: 'cancel'; onPress?: () => void };

const make = (tag: string, text: string) => Object.assign(document.createElement(tag), { textContent: text });

/** Browsers name no buttons in their own dialogs, so this one is drawn. */
export const showAlert = (title: string, message: string, buttons: AlertButton[]) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'margin:auto;max-width:300px;padding:16px;border:0;border-radius:8px;font-family:sans-serif';
  dialog.setAttribute('aria-label', title);
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.append(make('h2', title), make('p', message));
  for (const { text, onPress } of buttons) {
    const button = make('button', text);
    button.style.cssText = 'margin-right:8px;padding:8px 16px;font-size:16px';
    button.addEventListener('click', () => {
      dialog.remove();
      onPress?.();
    });
    dialog.append(button);
  }
  document.body.append(dialog);
  dialog.showModal();
};
