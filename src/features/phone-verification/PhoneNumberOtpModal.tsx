import type { ComponentProps } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { marketplace } from '@/sites';
import { PhoneNumberOtpModalContainer } from './steps/PhoneNumberOtpModalContainer';
import { PhoneNumberOtpModalView } from './steps/PhoneNumberOtpModalView';

type Props = Pick<ComponentProps<typeof PhoneNumberOtpModalView>, 'visible' | 'onClose'> &
  Pick<ComponentProps<typeof PhoneNumberOtpModalContainer>, 'onSuccess'>;

/** Proves a phone number by a code. It keeps its step while it is hidden: mount it anew for each request. */
export const PhoneNumberOtpModal = ({ visible, onClose, onSuccess }: Props) => (
  <PhoneNumberOtpModalContainer
    notification={useNotification()}
    marketplace={marketplace}
    onSuccess={onSuccess}
  >
    {(state) => <PhoneNumberOtpModalView {...state} visible={visible} onClose={onClose} />}
  </PhoneNumberOtpModalContainer>
);
