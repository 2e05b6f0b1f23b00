import { WebView } from 'react-native-webview';

type Props = { uri: string; onLoadEnd: () => void };

export const PlatformWebView = ({ uri, onLoadEnd }: Props) => (
  <WebView source={{ uri }} javaScriptEnabled allowsInlineMediaPlayback onLoadEnd={onLoadEnd} />
);
