/*
 * Shows a seller's license number and local authority as two labelled rows.
 */
import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { Seller } from '../ListingRecord';

export const LicenseInformation = ({ license }: { license: Seller['license'] }) => {
  // Both rows are drawn even without a license, with nothing beside their labels, so a caller who
  // wants no section must leave this out. The labels double as React keys and have to differ.
  const rows = [
    [t('userDetails:information.licenseInfo.licenseNumber'), license?.number],
    [t('userDetails:information.licenseInfo.localAuthority'), license?.authorityName],
  ];
  return (
    <View className="gap-100">
      {rows.map(([label, value]) => (
        <View key={label} className="flex-row gap-200">
          <TextPStandard className="w-[125px] text-content-secondary">{label}:</TextPStandard>
          <TextPStandard className="flex-1 text-content-secondary">{value}</TextPStandard>
        </View>
      ))}
    </View>
  );
};
