import { useState } from 'react';
import { amplitude } from '@/services/analytics/amplitude';

export const chatUnreadFilterToggledAmplitudeEvent = ({ enabled }: { enabled: boolean }) =>
  amplitude.chatUnreadFilterToggled({ 'Toggle Status': enabled ? 'on' : 'off' });

export const useChatUnreadFilter = () => {
  const [showUnreadOnly, setShowUnreadOnly] = useState(false);
  const toggleUnreadFilter = () => {
    chatUnreadFilterToggledAmplitudeEvent({ enabled: !showUnreadOnly });
    setShowUnreadOnly(!showUnreadOnly);
  };
  return { showUnreadOnly, toggleUnreadFilter };
};
