import type { SocialSignIn } from './SocialSignIn';

const page = (provider: string) => `
  <style>
    .account-picker { display: grid; gap: 12px; font: 16px sans-serif }
    .account-picker :is(input, button) { padding: 10px 12px; border: 1px solid #767676; border-radius: 8px }
  </style>
  <form method="dialog" class="account-picker">
    <strong>Stand-in for ${provider}</strong>
    <span>${provider}’s own window opens only on a phone. Name the account to continue with.</span>
    <input name="email" type="email" required placeholder="E-mail" aria-label="E-mail at ${provider}">
    <input name="firstName" placeholder="First name" aria-label="First name at ${provider}">
    <input name="lastName" placeholder="Last name" aria-label="Last name at ${provider}">
    <button value="chosen">Continue with ${provider}</button>
    <button value="cancelled" formnovalidate>Cancel</button>
  </form>`;

/** For browsers, where the providers' kits don't run. The local services take the address as the token. */
export const pickSocialAccount =
  (provider: string): SocialSignIn =>
  () =>
    new Promise((resolve) => {
      const dialog = document.createElement('dialog');
      dialog.style.cssText = 'margin:auto;max-width:300px;padding:16px;border:0;border-radius:8px';
      dialog.setAttribute('aria-label', `Stand-in for ${provider}`);
      dialog.innerHTML = page(provider);
      dialog.addEventListener('close', () => {
        dialog.remove();
        const field = (name: string) =>
          dialog.querySelector<HTMLInputElement>(`[name=${name}]`)?.value.trim() || undefined;
        const email = field('email');
        if (dialog.returnValue !== 'chosen' || !email) return resolve('cancelled');
        resolve({
          firstName: field('firstName'),
          lastName: field('lastName'),
          email,
          accessToken: email,
        });
      });
      document.body.append(dialog);
      dialog.showModal();
    });
