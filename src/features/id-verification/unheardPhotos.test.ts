import { findLoneHandIn } from '@/platform/identityCheck';
import { MyIdVerificationStatus } from '@/shared-common/schema.generated';
import { areUnheard, findPhotos, forgetPhotos, noteCheck } from './unheardPhotos';

jest.mock('@/platform/identityCheck', () => ({ findLoneHandIn: jest.fn(async () => undefined) }));

const handedInAt = Date.parse('2026-05-20T12:00:00Z');

test('photos handed in without the app are known from then on, to the person who was checked', async () => {
  await noteCheck('u-1');
  expect(await findPhotos('u-1')).toBeUndefined();
  jest.mocked(findLoneHandIn).mockResolvedValueOnce(handedInAt);
  expect(await findPhotos('u-2')).toBeUndefined();
  expect(await findPhotos('u-1')).toBe(handedInAt);
  expect(await findPhotos('u-1')).toBe(handedInAt);
  await forgetPhotos();
  expect(await findPhotos('u-1')).toBeUndefined();
});

const { Pending, Unverified, Verified } = MyIdVerificationStatus;

test.each([
  ['no record', undefined, true],
  ['an older refusal', { status: Unverified, updatedAt: '2026-05-19T12:00:00Z' }, true],
  ['a refusal since then', { status: Unverified, updatedAt: '2026-05-21T12:00:00Z' }, false],
  ['a check that waits', { status: Pending, updatedAt: '2026-05-20T12:00:05Z' }, false],
  ['a passed check', { status: Verified }, false],
])('%s', (_name, identity, expected) => {
  expect(areUnheard(handedInAt, identity)).toBe(expected);
});
