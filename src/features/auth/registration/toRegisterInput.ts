import type { RegisterUserInput } from '@/shared-common/schema.generated';

/** What the server gets of a form that all kinds of sign-up have written into. */
export const toRegisterInput = (
  { profileName, password, ...values }: RegisterUserInput,
  seonSession?: string,
): RegisterUserInput => ({
  ...values,
  ...(profileName && { profileName }),
  // Typed before the person changed their mind and chose a social account.
  ...(!values.socialAccessToken && { password }),
  ...(seonSession && { seonSession }),
});
