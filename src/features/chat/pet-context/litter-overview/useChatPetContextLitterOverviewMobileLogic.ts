import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { logger } from '@/services/logger/logger';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { type LitterOverviewProps, useChatPetContextLitterOverview } from './useChatPetContextLitterOverview';

const IMAGE_WIDTH = 480;

export const useChatPetContextLitterOverviewMobileLogic = (props: LitterOverviewProps) => {
  const { errorNotification } = useNotification();
  return useChatPetContextLitterOverview({
    ...props,
    isMultiPetMode: useFeatureFlag(FeatureFlags.ChatMultiPetNegotiation),
    translate: t,
    marketplace,
    resolveImageUrl: (src) => getOriginalImageUrl({ src, width: IMAGE_WIDTH }) ?? undefined,
    onError: (error, attributes) =>
      logger.recordError(error, 'ChatPetContextLitterOverviewSinglePetSelectError', attributes),
    onConfirmError: (failure) =>
      errorNotification(getFailureKey(failure, 'chat:petContext.litterOverview.confirmError')),
  });
};
