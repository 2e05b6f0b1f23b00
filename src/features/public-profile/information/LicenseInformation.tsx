import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';

type Props = { license: NonNullable<ProfileUser['license']> };

export const LicenseInformation = ({ license: { number, authorityName } }: Props) => (
  <View className="gap-200 py-250">
    <TextPStandard className="text-content-secondary">
      {t('userDetails:information.licenseInfo.licenseNumber')}: {number}
    </TextPStandard>
    <TextPStandard className="text-content-secondary">
      {t('userDetails:information.licenseInfo.localAuthority')}: {authorityName}
    </TextPStandard>
  </View>
);
