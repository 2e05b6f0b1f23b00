type Props = { uri: string; onLoadEnd: () => void };

export const PlatformWebView = ({ uri, onLoadEnd }: Props) => (
  <iframe title={uri} src={uri} onLoad={onLoadEnd} style={{ flex: 1, width: '100%', border: 0 }} />
);
