import type { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';

export type UserDetailsRouteParams = {
  userId: string;
  /** Where the profile was opened from. */
  ostrell_source?: UserProfileOstrellSource;
  /** What goes on by itself, for whoever had to sign in first. */
  openChatOnMount?: boolean;
  showPhoneNumbersOnMount?: boolean;
  openReportOnMount?: boolean;
};
