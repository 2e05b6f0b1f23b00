import { useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '../loader/Spinner';
import { PlatformWebView } from './PlatformWebView';

type Props = { uri: string; hideLoading?: boolean };

/** A web page, beneath a spinner until it is there. */
export const WebView = ({ uri, hideLoading = false }: Props) => {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View className="flex-1">
      <PlatformWebView uri={uri} onLoadEnd={() => setIsLoading(false)} />
      {isLoading && !hideLoading && (
        <View className="absolute inset-0 items-center bg-white pt-300">
          <Spinner size="large" />
        </View>
      )}
    </View>
  );
};
