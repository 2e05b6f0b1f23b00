import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

const SHOWN_KEY = 'wasOnBoardingShown';

let wasShownAtStart: boolean | undefined;

/** Begun by the entry point, so that the first drawing already knows where to begin. */
export const readOnBoardingMark = async () => {
  const value = await keyValueStore.getItem(SHOWN_KEY).catch(() => null);
  wasShownAtStart = value === 'true';
  return wasShownAtStart;
};

/** Whether this device had been through the onboarding when the app started. */
export const useOnBoardingShown = () => {
  const [wasShown, setWasShown] = useState(wasShownAtStart);

  useEffect(() => {
    if (wasShown === undefined) readOnBoardingMark().then(setWasShown);
  }, [wasShown]);

  return {
    loading: wasShown === undefined,
    displayOnBoardingPage: wasShown === false,
    setShownOnBoardingPage: () =>
      keyValueStore.setItem(SHOWN_KEY, 'true').catch(() => {
        // The onboarding is shown once more at the next start.
      }),
  };
};
