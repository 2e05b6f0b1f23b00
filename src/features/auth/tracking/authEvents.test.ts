import { amplitude } from '@/services/analytics/amplitude';
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import {
  fallbackSource,
  sendLoginScreenSeenAmplitudeEvent,
  sendLoginSubmittedAmplitudeEvent,
  sendSignupSubmittedAmplitudeEvent,
} from './authEvents';
import type { SignInKind } from './authPlan';

const submitted = jest.spyOn(amplitude, 'loginSubmitted').mockImplementation();
const seen = jest.spyOn(amplitude, 'loginScreenSeen').mockImplementation();
const signedUp = jest.spyOn(amplitude, 'signupSubmitted').mockImplementation();

test.each<[AuthOstrellSource | undefined, SignInKind, string, string]>([
  ['favorite_login_signup', 'Email', 'Favorite', 'Email'],
  ['chat_login_signup', 'Gmail', 'Chat', 'Google'],
  ['saved_search', 'GoogleOneTap', 'Saved Search', 'Google'],
  ['ad_create', 'Facebook', 'Ad Create', 'Facebook'],
  ['signup', 'Apple', 'Profile Create', 'Apple'],
  ['login', 'Email', 'Profile Login', 'Email'],
  ['call', 'Email', 'Call', 'Email'],
  ['pay_by_pin', 'Email', 'Pay By Pin', 'Email'],
  ['otp_fallback', 'Email', 'Unknown', 'Email'],
  [undefined, 'Email', 'Unknown', 'Email'],
])('begun at %s with %s', (ostrell_source, loginMethod, route, method) => {
  sendLoginSubmittedAmplitudeEvent({ ostrell_source, loginMethod });
  expect(submitted).toHaveBeenLastCalledWith({ 'Login Method': method, 'Login Route': route });

  sendSignupSubmittedAmplitudeEvent({
    ostrell_source,
    loginMethod,
    signupForm: { newsletter: true, partners: false },
  });
  expect(signedUp).toHaveBeenLastCalledWith({
    'Marketing Newsletter Opt In': true,
    'Marketing Partners Opt In': false,
    'Signup Method': method,
    'Signup Route': route,
  });
});

test.each([
  [undefined, { 'Login Route': 'Unknown' }],
  [true, { 'Login Route': 'Unknown', source: 'otp_fallback' }],
])('the password screen, in place of a code: %s', (legacyMode, properties) => {
  sendLoginScreenSeenAmplitudeEvent({ source: fallbackSource(legacyMode) });
  expect(seen).toHaveBeenLastCalledWith(properties);
});
