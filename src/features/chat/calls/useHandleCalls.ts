import { useEffect, useEffectEvent } from 'react';
import { useRingingCalls } from '@/platform/callViews';
import { showAlert } from '@/platform/showAlert';
import { logger } from '@/services/logger/logger';
import { t } from '@/translations/i18n';
import { useStreamVideoContext } from './useStreamVideoContext';

/**
 * The call to show: the oldest that rings. Whoever calls meanwhile is named once; of two who call each other at the
 * same time, the later one takes the own call back.
 */
export const useHandleCalls = () => {
  const [call, second] = [...useRingingCalls()].sort(
    (one, other) => one.createdAt.getTime() - other.createdAt.getTime(),
  );
  const secondId = second?.id;
  const userId = useStreamVideoContext().videoClient?.userId;
  const secondCaller = second?.creator?.name || second?.creator?.id;

  // The caller's name may come later than the call, which is no second alert.
  const handleSecond = useEffectEvent(() => {
    if (second?.creator && second.creator.id === userId) {
      second.leave().catch((error) => logger.recordError(error, 'SecondCallLeaveError'));
      return;
    }
    const text = t('videoCall:stream.oneCallAtTimeMessage', { name: secondCaller });
    showAlert(text, '', [{ text: t('common:ok') }]);
  });
  useEffect(() => {
    if (secondId) handleSecond();
  }, [secondId]);

  return { call };
};
