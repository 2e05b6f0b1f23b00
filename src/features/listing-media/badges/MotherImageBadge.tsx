import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { t } from '@/translations/i18n';

type Props = { position: { top: number; left: number } };

/** Tells which picture shows the litter's mother. */
export const MotherImageBadge = ({ position }: Props) => (
  <View
    className="absolute z-10 h-[21px] justify-center rounded-[4px] bg-action-secondary px-100"
    style={position}
  >
    <TextPCaptionSemiBold className="text-[10px] text-yellow-900 uppercase">
      {t('listingDetails:mother')}
    </TextPCaptionSemiBold>
  </View>
);
