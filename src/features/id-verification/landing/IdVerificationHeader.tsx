import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';

type Props = { onVerifyPress: () => void; loading: boolean };

export const IdVerificationHeader = ({ onVerifyPress, loading }: Props) => (
  <View className="items-start bg-surface-primary px-300 pt-[20px] pb-400">
    <TextPCaption className="text-content-secondary uppercase tracking-[1px]">
      {t('idVerification:header.caption')}
    </TextPCaption>
    <TextH2PalmBig role="heading" className="mt-50 mb-200">
      {t('idVerification:header.title')}
    </TextH2PalmBig>
    <TextPStandard className="text-content-secondary">{t('idVerification:header.subtitle')}</TextPStandard>
    <Button className="mt-300 min-w-[153px]" loading={loading} onPress={onVerifyPress}>
      {t('idVerification:footer.primary')}
    </Button>
  </View>
);
