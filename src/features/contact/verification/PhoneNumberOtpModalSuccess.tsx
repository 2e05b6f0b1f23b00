import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

export const PhoneNumberOtpModalSuccess = ({ onSuccessClose }: { onSuccessClose: () => void }) => (
  <>
    <View className="gap-100">
      <TextH4Small role="heading" className="text-center">
        {t('otp:successTitle')}
      </TextH4Small>
      <TextPStandard className="text-center text-content-secondary">
        {t('otp:successDescription')}
      </TextPStandard>
    </View>
    <Button size="large" className="w-full" onPress={onSuccessClose}>
      {t('otp:successButton')}
    </Button>
  </>
);
