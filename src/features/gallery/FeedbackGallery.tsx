/*
 * Shows how the app reports results and waiting. One toast per `ToastType` is rendered directly in
 * the section, while the two raise buttons go through `useNotification`, as a feature would.
 * Spinners and a button for the blocking overlay complete it.
 */
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { useLoaderOverlay } from '@/mobile-ui-library/loader/useLoaderOverlay';
import { Toast } from '@/mobile-ui-library/toast/Toast';
import { ToastType } from '@/mobile-ui-library/toast/toastState';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { GallerySection } from './GallerySection';

/**
 * Used for both the timer and the button text, so the two cannot drift apart.
 */
const SECONDS_SHOWN = 3;

export const FeedbackGallery = () => {
  const { successNotification, errorNotification } = useNotification();
  const { showOverlay, hideOverlay } = useLoaderOverlay();
  return (
    <GallerySection title="Toasts and waiting">
      {Object.values(ToastType).map((type) => (
        <Toast
          key={type}
          id={type}
          type={type}
          timeToLive={type === ToastType.Info ? -1 : 0}
          content={`${type}: search alert saved. Find it under the "Profile" menu.`}
        />
      ))}
      <View className="flex-row items-center gap-300">
        <Spinner />
        <Spinner size="large" colorClassName="accent-brand" />
        <Spinner colorClassName="text-content-tertiary" />
      </View>
      <Button variant="tertiary" onPress={() => successNotification('listings:saveSearchModal.success')}>
        Raise a success
      </Button>
      <Button variant="tertiary" onPress={() => errorNotification('common:unknownError')}>
        Raise an error
      </Button>
      <Button
        variant="tertiary"
        onPress={() => {
          // The overlay has to be shown before its removal is scheduled, here after 3 × 1000 =
          // 3000 milliseconds.
          showOverlay();
          // The timer is not bound to the component, so `hideOverlay` is called even if the
          // gallery has been left in the meantime.
          setTimeout(hideOverlay, SECONDS_SHOWN * 1000);
        }}
      >
        Block the app for {String(SECONDS_SHOWN)} seconds
      </Button>
    </GallerySection>
  );
};
