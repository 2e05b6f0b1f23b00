import type { AnySchema } from 'yup';
import {
  ReportChatUserSchema,
  ReportListingSchema,
  ReportUserSchema,
  withOfferedReasons,
} from './reportSchemas';
import { failuresOf } from './testing/failuresOf';

const id = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';
const profile = { userId: id, context: 'Profile', reason: 'OtherReason', details: 'Rude!' };
const chat = { ...profile, context: 'Chat', conversationId: 'messaging-1' };
const listing = {
  listingId: id,
  email: 'a@mail.com',
  firstName: 'Ann',
  details: 'Spam',
  reason: 'SpamFakeAlert',
};

test.each<[string, AnySchema, object | undefined, string[]]>([
  ['another reason in five characters', ReportUserSchema, profile, []],
  [
    'another reason in four characters',
    ReportUserSchema,
    { ...profile, details: 'Rude' },
    ['details: field.minLength'],
  ],
  [
    'another reason in blanks',
    ReportUserSchema,
    { ...profile, details: '      ' },
    ['details: field.required', 'details: field.minLength'],
  ],
  [
    'a reason that speaks for itself',
    ReportUserSchema,
    { ...profile, reason: 'Advertising', details: '' },
    [],
  ],
  [
    'a novel',
    ReportUserSchema,
    { ...profile, reason: 'Advertising', details: 'a'.repeat(3001) },
    ['details: field.maxLength'],
  ],
  ['a conversation where a profile is reported', ReportUserSchema, chat, ['context: field.oneOf']],
  ['a conversation', ReportChatUserSchema, chat, []],
  [
    'a conversation without its id',
    ReportChatUserSchema,
    { ...chat, conversationId: undefined },
    ['conversationId: field.required'],
  ],
  ['a listing', ReportListingSchema, listing, []],
  [
    'a listing for a reason that users have',
    ReportListingSchema,
    { ...listing, reason: 'OtherReason' },
    ['reason: field.oneOf'],
  ],
  [
    'a listing for a reason that the server has just begun to offer',
    withOfferedReasons(ReportListingSchema),
    { ...listing, reason: 'SoldTwice' },
    [],
  ],
  [
    'a person for one, in no words',
    withOfferedReasons(ReportUserSchema),
    { ...profile, reason: 'SoldTwice', details: '' },
    [],
  ],
  [
    'no reason where some were offered',
    withOfferedReasons(ReportListingSchema),
    { ...listing, reason: '' },
    ['reason: field.required'],
  ],
  [
    'a listing by a name with the apostrophe of phones',
    ReportListingSchema,
    { ...listing, firstName: 'O’Neil', email: 'a@mail.com ' },
    [],
  ],
  ['a listing by half an address', ReportListingSchema, { ...listing, email: 'a@b' }, ['email: field.email']],
  ['nothing', ReportListingSchema, undefined, ['field.required']],
])('a report of %s', (_case, schema, report, expected) => {
  expect(failuresOf(schema, report)).toEqual(expected);
});
