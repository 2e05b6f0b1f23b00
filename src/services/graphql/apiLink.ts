import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { Platform } from 'react-native';
import { Observable, raceWith, TimeoutError } from 'rxjs';
import { appPackageManifest } from '@/config/appPackageManifest';
import { startTimeLimit } from '@/platform/timeLimit';
import {
  MOBILE_APP_VERSION_HEADER_NAME,
  MobilePlatform,
  PLATFORM_HEADER_NAME,
} from '@/shared-common/requestHeaders';
import { REQUEST_TIME_LIMIT } from '../network/requestTimeLimit';

const giveUpOnSilence = (timeLimit: number) => {
  const silence = new Observable<never>((observer) =>
    startTimeLimit(timeLimit, () => observer.error(new TimeoutError())),
  );
  return new ApolloLink((operation, forward) => forward(operation).pipe(raceWith(silence)));
};

/** The way to the API, without anything that knows of sessions. */
export const createApiLink = (publicApiUrl: string, timeLimit = REQUEST_TIME_LIMIT) =>
  ApolloLink.from([
    giveUpOnSilence(timeLimit),
    new BaseHttpLink({
      uri: `${publicApiUrl}api/graphql`,
      credentials: 'same-origin',
      headers: {
        [PLATFORM_HEADER_NAME]: Platform.OS === 'ios' ? MobilePlatform.Ios : MobilePlatform.Android,
        [MOBILE_APP_VERSION_HEADER_NAME]: appPackageManifest.version,
      },
    }),
  ]);
