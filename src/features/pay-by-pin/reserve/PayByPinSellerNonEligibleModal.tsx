/*
 * Tells the buyer in a dialog that this seller can't take the payment.
 */
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = { visible: boolean; onRequestClose: () => void };

/**
 * The dialog keeps no state. The OK button and the modal's own request to close share one
 * callback, and the parent has to turn visible to false in it, or the dialog stays open.
 */
export const PayByPinSellerNonEligibleModal = ({ visible, onRequestClose }: Props) => (
  <BaseModal
    noHeader
    visible={visible}
    onRequestClose={onRequestClose}
    footer={
      <View className="px-300 pt-300">
        <Button size="large" onPress={onRequestClose}>
          {t('common:ok')}
        </Button>
      </View>
    }
  >
    <View className="gap-200">
      <TextH4Small role="heading" className="text-center">
        {t('payByPin:sellerNonEligibleModal.heading')}
      </TextH4Small>
      <TextPStandard className="text-center text-content-secondary">
        {t('payByPin:sellerNonEligibleModal.description')}
      </TextPStandard>
    </View>
  </BaseModal>
);
