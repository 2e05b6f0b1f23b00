import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { appState } from './appState';
import type { EmbeddedPlayerProps } from './embeddedPlayerProps';

const PAUSE = 'document.querySelectorAll("video").forEach((film) => film.pause()); true;';

/** The player of a public video service. */
export const EmbeddedPlayer = ({ uri, referer, mayOpen }: EmbeddedPlayerProps) => {
  const view = useRef<WebView>(null);

  // Some phones let its sound go on, for which the store refuses apps.
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'background') view.current?.injectJavaScript(PAUSE);
      }),
    [],
  );

  return (
    <WebView
      ref={view}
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
};

const styles = StyleSheet.create({ player: { backgroundColor: 'black' } });
