import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';
import { PhoneNumberDetailsModal } from './PhoneNumberDetailsModal';
import { usePhoneNumberButton } from './usePhoneNumberButton';

type Options = Parameters<typeof usePhoneNumberButton>[0];

/** A public profile's phone button. Where there is none, a verified number asks for nobody's numbers. */
export const UserPhoneNumberContainer = ({
  showPhoneNumber,
  ...options
}: Options & { showPhoneNumber: boolean }) => (showPhoneNumber ? <PhoneButton {...options} /> : null);

const PhoneButton = (options: Options) => {
  const { mode, loading, handlePhonePress, ...modal } = usePhoneNumberButton(options);
  return (
    <>
      <Button
        variant="ghost-primary"
        disabled={loading}
        icon={({ color, size }) => <BaseIcon name="Phone" style={{ color, fontSize: size }} />}
        onPress={handlePhonePress}
      >
        {t(mode === 'showPhoneNumber' ? 'phoneNumber:showPhoneNumber' : 'phoneNumber:call')}
      </Button>
      {modal.userBreederContactDetails && (
        <PhoneNumberDetailsModal
          visible={modal.isPhoneNumberModalVisible}
          onClose={modal.closeModal}
          userBreederContactDetails={modal.userBreederContactDetails}
        />
      )}
    </>
  );
};
