import type { useForm } from '@/mobile-ui-library/form/useForm';
import type { PhoneNumberOtpValues } from '../PhoneNumberOtpValues';
import type { PhoneNumberOtpModalStep } from './PhoneNumberOtpModalStep';

type Form = ReturnType<typeof useForm<PhoneNumberOtpValues>>;

export type PhoneNumberOtpForm = Pick<
  Form,
  'getValues' | 'register' | 'unregister' | 'watch' | 'setValue'
> & { errors: Form['formState']['errors'] };

export type PhoneNumberOtpState = PhoneNumberOtpForm & {
  step: PhoneNumberOtpModalStep;
  loading: boolean;
  /** A key of the string table. */
  serverError?: string;
  onChangePhoneNumber: () => void;
  onSendCode: () => Promise<void>;
  onResendCode: () => Promise<void>;
  onVerifyCode: () => Promise<void>;
};
