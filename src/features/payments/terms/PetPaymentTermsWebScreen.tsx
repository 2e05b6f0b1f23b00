import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { WebView } from '@/mobile-ui-library/web-view/WebView';
import { getFullUrlForRoute } from '@/navigation/getFullUrlForRoute';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { routing } from '@/sites';

export const PetPaymentTermsWebScreen = () => {
  useNavigationOptions({ backButton: 'regular' });
  return (
    <BaseScreen edges={['bottom']}>
      <WebView uri={getFullUrlForRoute(routing.petPaymentTermsMobile)} />
    </BaseScreen>
  );
};
