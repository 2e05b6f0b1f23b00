import { useState } from 'react';
import { getJpgFallbackUrl } from './imageUrls';

export type ImageSource = { uri?: string | null; fallback?: string };

/** What a picture shows now: its address, or its fallback once that has failed. */
export const useImageSource = (source?: ImageSource) => {
  const uri = source?.uri ?? '';
  const fallback = source?.fallback || getJpgFallbackUrl(uri);
  const [loadedUri, setLoadedUri] = useState<string>();
  const [failedUri, setFailedUri] = useState<string>();
  return {
    uri,
    isLoading: loadedUri !== uri,
    imageProps: {
      source: { uri: failedUri === uri ? fallback : uri },
      onLoad: () => setLoadedUri(uri),
      onError: () => setFailedUri(uri),
    },
  };
};
