import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { WebView } from '@/mobile-ui-library/web-view/WebView';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';

export const StaticPageComponent = ({ url }: { url: string }) => (
  <BaseScreen edges={['bottom']}>
    <WebView uri={url} />
  </BaseScreen>
);

/** Shows a web page inside the app. */
export const StaticPage = () => {
  const { url } = useUnwrapParams<{ url: string }>();
  return url ? <StaticPageComponent url={url} /> : null;
};
