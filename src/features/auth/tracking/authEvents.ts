import { amplitude } from '@/services/analytics/amplitude';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import {
  type AmplitudeAuthSuccessMethod,
  type AmplitudeAuthSuccessRoute,
  authMethodMap,
  getAuthRoute,
  type SignInKind,
} from './authPlan';

type Origin = { ostrell_source?: AuthOstrellSource };
type Submission = Origin & { loginMethod: SignInKind };
type Fallback = typeof AuthOstrellSource.OtpFallback;

/** The password screens also serve those who didn't want a code. */
export const fallbackSource = (legacyMode?: boolean): Fallback | undefined =>
  legacyMode ? AuthOstrellSource.OtpFallback : undefined;

export const sendLoginScreenSeenAmplitudeEvent = ({
  ostrell_source,
  source,
}: Origin & { source?: Fallback }) =>
  amplitude.loginScreenSeen({ 'Login Route': getAuthRoute(ostrell_source), ...(source && { source }) });

export const sendLoginSubmittedAmplitudeEvent = ({ loginMethod, ostrell_source }: Submission) =>
  amplitude.loginSubmitted({
    'Login Method': authMethodMap[loginMethod],
    'Login Route': getAuthRoute(ostrell_source),
  });

type Success = { loginMethod: AmplitudeAuthSuccessMethod; authRoute: AmplitudeAuthSuccessRoute };

export const sendAuthSuccessSeenAmplitudeEvent = ({ loginMethod, authRoute }: Success) =>
  amplitude.authSuccessSeen({ 'Login Method': loginMethod, 'Auth Route': authRoute });

export type SignupForm = { newsletter: boolean; partners: boolean };

export const sendSignupSubmittedAmplitudeEvent = ({
  signupForm: { newsletter, partners },
  loginMethod,
  ostrell_source,
}: Submission & { signupForm: SignupForm }) =>
  amplitude.signupSubmitted({
    'Marketing Newsletter Opt In': newsletter,
    'Marketing Partners Opt In': partners,
    'Signup Method': authMethodMap[loginMethod],
    'Signup Route': getAuthRoute(ostrell_source),
  });

export const sendNewAccountWarningSeenAmplitudeEvent = ({ loginMethod, ostrell_source }: Submission) =>
  amplitude.newAccountWarningSeen({
    'Login Method': authMethodMap[loginMethod],
    'Login Route': getAuthRoute(ostrell_source),
  });

export const sendSignupScreenSeenAmplitudeEvent = ({
  ostrell_source,
  source,
}: Origin & { source?: Fallback }) =>
  amplitude.signupScreenSeen({ 'Signup Route': getAuthRoute(ostrell_source), ...(source && { source }) });

export const sendSignupUserDetailsSeenAmplitudeEvent = () => amplitude.signupUserDetailsSeen();

export const sendForgetPasswordRequestedAmplitudeEvent = () => amplitude.forgetPasswordRequested();

export const sendAuthScreenSeenAmplitudeEvent = ({ ostrell_source }: Origin) =>
  amplitude.trackEvent('Auth View Seen', { 'Auth Route': getAuthRoute(ostrell_source) });
