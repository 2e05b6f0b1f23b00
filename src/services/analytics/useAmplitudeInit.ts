import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { amplitude } from './amplitude';
import { AmplitudeUserPlatform, AmplitudeUserProperties, staticUserProperties } from './userProperties';

/** Tells the analytics service about the build, and about the platform at every return to the app. */
export const useAmplitudeInit = () => {
  useEffect(() => {
    for (const [name, value] of Object.entries(staticUserProperties)) {
      amplitude.trackUserProperty(name, value);
    }
  }, []);

  useEffect(() => {
    const trackPlatform = (state: string) => {
      if (state !== 'active') return;
      amplitude.trackUserProperty(AmplitudeUserProperties.Platform, AmplitudeUserPlatform.App);
    };
    trackPlatform(appState.current());
    return appState.onChange(trackPlatform);
  }, []);
};
