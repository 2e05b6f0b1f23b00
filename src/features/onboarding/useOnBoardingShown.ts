import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

const SHOWN_KEY = 'wasOnBoardingShown';

/** Whether this device has been through the onboarding, as it was when the hook began. */
export const useOnBoardingShown = () => {
  const [wasShown, setWasShown] = useState<boolean>();

  useEffect(() => {
    keyValueStore.getItem(SHOWN_KEY).then(
      (value) => setWasShown(value === 'true'),
      () => setWasShown(false),
    );
  }, []);

  return {
    loading: wasShown === undefined,
    displayOnBoardingPage: wasShown === false,
    setShownOnBoardingPage: () => keyValueStore.setItem(SHOWN_KEY, 'true'),
  };
};
