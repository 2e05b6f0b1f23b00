import { View } from 'react-native';
import { BottomModal } from '@/mobile-ui-library/base/BottomModal';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import { MentionUsHint } from './MentionUsHint';
import { PhoneNumberItem } from './phone-numbers/PhoneNumberItem';
import { type ContactDetails, shouldShowAvailability } from './phone-numbers/phoneNumbers';

type Props = { visible: boolean; onClose: () => void; userBreederContactDetails?: ContactDetails | null };

/** The numbers of a seller, with what their owner likes best: calls, texts or both. */
export const PhoneNumberDetailsModal = ({ visible, onClose, userBreederContactDetails }: Props) => {
  const { phoneNumbers, availability, notAvailableOnSundays } = userBreederContactDetails ?? {};
  return (
    <BottomModal visible={visible} title={t('phoneNumber:modal.title')} onRequestClose={onClose}>
      <View className="gap-300">
        {phoneNumbers?.map((phone, index) => (
          <PhoneNumberItem key={`${phone.countryCode}${phone.number}`} index={index} {...phone} />
        ))}
        {shouldShowAvailability(userBreederContactDetails) && (
          <View className="gap-50">
            <TextH6SemiBold role="heading">{t('phoneNumber:modal.availability.title')}</TextH6SemiBold>
            {availability ? <TextPStandard>{availability}</TextPStandard> : null}
            {notAvailableOnSundays ? (
              <TextPStandard>{t('phoneNumber:modal.availability.notAvailableOnSundays')}</TextPStandard>
            ) : null}
          </View>
        )}
        <View className="rounded-[8px] bg-surface-background p-250">
          <MentionUsHint />
        </View>
      </View>
    </BottomModal>
  );
};
