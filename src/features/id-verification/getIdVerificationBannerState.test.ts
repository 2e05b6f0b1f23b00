import { MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { getIdVerificationBannerState } from './getIdVerificationBannerState';

const now = Date.parse('2026-05-20T12:00:00Z');
const user = { identityVerificationEnabled: true, isKYCVerified: false };
const { Pending, Verified, Unverified } = MyIdVerificationStatus;

test.each([
  ['pending since almost a week', user, Pending, '2026-05-13T13:00:00Z', 'pending'],
  ['pending since a week', user, Pending, '2026-05-13T12:00:00Z', 'none'],
  ['verified 13 days ago', user, Verified, '2026-05-07T12:00:00Z', 'verified'],
  ['verified two weeks ago', user, Verified, '2026-05-06T12:00:00Z', 'none'],
  ['verified, by a clock that goes ahead', user, Verified, '2026-05-21T12:00:00Z', 'verified'],
  ['unverified', user, Unverified, '2026-05-20T11:00:00Z', 'none'],
  ['an unreadable time', user, Verified, 'soon', 'none'],
  ['no record', user, undefined, undefined, 'none'],
  ['ready for payments', { ...user, isKYCVerified: true }, Verified, '2026-05-20T11:00:00Z', 'none'],
  [
    'no check for this person',
    { ...user, identityVerificationEnabled: false },
    Pending,
    '2026-05-20T11:00:00Z',
    'none',
  ],
  ['nobody signed in', undefined, Pending, '2026-05-20T11:00:00Z', 'none'],
])('%s', (_name, person, status, updatedAt, type) => {
  expect(getIdVerificationBannerState(person, { status, updatedAt }, now).type).toBe(type);
});
