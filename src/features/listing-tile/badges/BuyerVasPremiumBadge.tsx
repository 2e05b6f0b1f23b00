import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import { TileBadge } from './TileBadge';

/** Premium members may write first. */
export const BuyerVasPremiumBadge = () => (
  <TileBadge className="bg-green-500">
    <BaseIcon svg name="Premium" width={20} height={20} color={colors.white} />
    <TextPCaptionSemiBold className="text-white">{t('buyerVas:search.badgeTitle')}</TextPCaptionSemiBold>
  </TileBadge>
);
