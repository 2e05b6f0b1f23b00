import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { EmbeddedPlayerProps } from './embeddedPlayerProps';

/** The player of a public video service. */
export const EmbeddedPlayer = ({ uri, referer, mayOpen }: EmbeddedPlayerProps) => (
  <WebView
    source={{ uri, headers: { Referer: referer } }}
    javaScriptEnabled
    domStorageEnabled
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction={false}
    // By itself the view hands addresses it doesn't know to other apps.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
    style={styles.player}
  />
);

const styles = StyleSheet.create({ player: { backgroundColor: 'black' } });
