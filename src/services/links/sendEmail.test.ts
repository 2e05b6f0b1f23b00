import { ERROR_RECIPIENT_EMAIL_MISSING, emailAddress, sendEmail } from './sendEmail';

test('an e-mail’s address keeps spaces, line breaks and signs apart from its own', () => {
  expect(emailAddress({ to: 'a@b.example' })).toBe('mailto:a@b.example');
  expect(
    emailAddress({
      to: 'a@b.example',
      subject: 'Two words',
      body: "It's 5 & more\n(really)",
      options: { bcc: 'c@d.example' },
    }),
  ).toBe(
    'mailto:a@b.example?subject=Two%20words&body=It%27s%205%20%26%20more%0A%28really%29&bcc=c%40d.example',
  );
});

test('an e-mail to nobody is refused', async () => {
  await expect(sendEmail({ to: '' })).rejects.toBe(ERROR_RECIPIENT_EMAIL_MISSING);
});
