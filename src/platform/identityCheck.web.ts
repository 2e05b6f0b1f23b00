import { noteSent } from './sentToServices';

const page = `
  <style>
    .identity-check { display: grid; gap: 12px; font: 16px sans-serif }
    .identity-check button { padding: 10px 12px; border: 1px solid #767676; border-radius: 8px }
  </style>
  <form method="dialog" class="identity-check">
    <strong>Stand-in for the identity check</strong>
    <span>The camera’s part runs only on a phone. Say how it ends.</span>
    <button value="passed">Hand in photos</button>
    <button value="failed">Fail</button>
    <button value="left">Leave</button>
  </form>`;

const outcomes: Record<string, { code: string; message: string }> = {
  failed: { code: 'error', message: 'The check failed.' },
  left: { code: 'userExit', message: 'User canceled flow' },
};

/** The stand-in ends with its page. */
export const findLoneHandIn = async (): Promise<number | undefined> => undefined;

/** For browsers, which the kit doesn't know. */
export const startIdentityCheck = ({ sdkToken }: { sdkToken: string }): Promise<unknown> =>
  new Promise((resolve, reject) => {
    noteSent('identityCheck', 'start', { sdkToken });
    const dialog = document.createElement('dialog');
    dialog.style.cssText = 'margin:auto;max-width:300px;padding:16px;border:0;border-radius:8px';
    dialog.setAttribute('aria-label', 'Stand-in for the identity check');
    dialog.innerHTML = page;
    dialog.addEventListener('close', () => {
      dialog.remove();
      if (dialog.returnValue === 'passed') resolve(undefined);
      else reject(outcomes[dialog.returnValue] ?? outcomes.left);
    });
    document.body.append(dialog);
    dialog.showModal();
  });
