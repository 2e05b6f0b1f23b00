import { setupTranslations } from '@/translations/i18n';
import { makeReportReasonOptions } from './makeReportReasonOptions';

test('a reason without a text of its own reads as words', () => {
  setupTranslations('en');
  const options = makeReportReasonOptions(['other', 'SoldToTwoBuyers'], (reason) => `reportReason:${reason}`);
  expect(options).toEqual([
    { key: 'reportReason:other', value: 'other' },
    { key: 'reportReason:SoldToTwoBuyers', value: 'SoldToTwoBuyers', label: 'Sold to two buyers' },
  ]);
});
