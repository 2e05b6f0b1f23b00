import { openLink } from './openLink';

export const ERROR_RECIPIENT_EMAIL_MISSING = 'ERROR_RECIPIENT_EMAIL_MISSING';

type Email = {
  to: string;
  subject?: string;
  body?: string;
  options?: { cc?: string; bcc?: string };
};

const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

export const emailAddress = ({ to, subject, body, options }: Email) => {
  const query = Object.entries({ subject, body, cc: options?.cc, bcc: options?.bcc })
    .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${encode(value)}`))
    .join('&');
  return `mailto:${to}${query && `?${query}`}`;
};

/** Opens a new e-mail in the device's mail app and tells whether one opened. */
export const sendEmail = async (email: Email) => {
  if (!email.to) throw ERROR_RECIPIENT_EMAIL_MISSING;
  return openLink(emailAddress(email), { errorName: 'SendEmailError' });
};
