import type { ComponentProps } from 'react';
import { PhoneNumberDetailsModal } from '../PhoneNumberDetailsModal';
import { usePhoneNumberButton } from '../usePhoneNumberButton';
import { PhoneNumberButton } from './PhoneNumberButton';

type Props = Parameters<typeof usePhoneNumberButton>[0] &
  Pick<ComponentProps<typeof PhoneNumberButton>, 'showPhoneNumber' | 'isPrimary' | 'className'>;

/** The phone button of a listing, and the numbers that it reveals. */
export const PhoneNumberButtonContainer = ({ showPhoneNumber, isPrimary, className, ...options }: Props) => {
  const phone = usePhoneNumberButton(options);
  return (
    <>
      <PhoneNumberButton
        mode={phone.mode}
        onPress={phone.handlePhonePress}
        loading={phone.loading}
        showPhoneNumber={showPhoneNumber}
        isPrimary={isPrimary}
        className={className}
      />
      {phone.userBreederContactDetails && (
        <PhoneNumberDetailsModal
          visible={phone.isPhoneNumberModalVisible}
          onClose={phone.closeModal}
          userBreederContactDetails={phone.userBreederContactDetails}
        />
      )}
    </>
  );
};
