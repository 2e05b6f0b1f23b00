import { useEffect, useEffectEvent } from 'react';
import { useRingingCalls } from '@/platform/callViews';
import { showAlert } from '@/platform/showAlert';
import { t } from '@/translations/i18n';

/** The call to show: the oldest that rings. Whoever calls meanwhile is named once. */
export const useHandleCalls = () => {
  const [call, second] = [...useRingingCalls()].sort(
    (one, other) => one.createdAt.getTime() - other.createdAt.getTime(),
  );
  const secondId = second?.id;
  const secondCaller = second?.creator?.name || second?.creator?.id;

  // The caller's name may come later than the call, which is no second alert.
  const nameCaller = useEffectEvent(() => {
    const text = t('videoCall:stream.oneCallAtTimeMessage', { name: secondCaller });
    showAlert(text, '', [{ text: t('common:ok') }]);
  });
  useEffect(() => {
    if (secondId) nameCaller();
  }, [secondId]);

  return { call };
};
