import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextH5Regular } from '@/mobile-ui-library/text/TextH5Regular';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

const connectMethods = [
  { icon: 'QrCode', key: 'idVerification:howItWorks.icons.qrCode' },
  { icon: 'Sms', key: 'idVerification:howItWorks.icons.sms' },
  { icon: 'Link', key: 'idVerification:howItWorks.icons.link' },
];

type Props = {
  stepNumber: number;
  title: string;
  primaryDescription: string;
  secondaryDescription?: string;
  /** The ways to go on with a smartphone. */
  showConnectMethods?: boolean;
};

export const IdVerificationHowItWorksStep = ({
  stepNumber,
  title,
  primaryDescription,
  secondaryDescription,
  showConnectMethods = false,
}: Props) => (
  <View className="flex-row gap-200">
    <View className="mt-[3px] size-[18px] items-center justify-center rounded-full bg-success-dark">
      <TextPCaptionSemiBold className="text-content-invert">{stepNumber}</TextPCaptionSemiBold>
    </View>
    <View className="flex-1 gap-200">
      <TextH4Small>{title}</TextH4Small>
      <TextH5Regular>{primaryDescription}</TextH5Regular>
      {secondaryDescription ? <TextH5SemiBold>{secondaryDescription}</TextH5SemiBold> : null}
      {showConnectMethods && (
        <View className="mt-200 flex-row justify-between">
          {connectMethods.map(({ icon, key }) => (
            <View key={key} className="flex-1 items-center gap-100">
              <BaseIcon name={icon} style={{ fontSize: 48, color: colors['color-brand'] }} />
              <TextH5SemiBold className="text-center">{t(key)}</TextH5SemiBold>
            </View>
          ))}
        </View>
      )}
    </View>
  </View>
);
