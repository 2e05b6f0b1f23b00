import { amplitude } from '@/services/analytics/amplitude';

export type Failure = {
  errorContext: 'ChatChannelListLoadingErrorIndicator' | 'ChatConnectionError';
  errorReason: string;
};

const toProperties = ({ errorContext, errorReason }: Failure) => ({
  'Error Context': errorContext,
  'Error Reason': errorReason,
});

export const chatNotLoadedAmplitudeEvent = (failure: Failure) =>
  amplitude.chatsNotLoaded(toProperties(failure));

export const chatNotLoadedReloadClickedAmplitudeEvent = (failure: Failure) =>
  amplitude.trackEvent('Chats Not Loaded Reload Clicked', toProperties(failure));
