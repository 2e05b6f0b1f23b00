let mockLocales: string[] = [];
jest.mock('@/platform/preferredLocales', () => ({ getPreferredLocales: () => mockLocales }));

test.each<[string[], string, string]>([
  [[], 'en-GB', '02/01/2026'],
  [['nl_NL', 'en-GB'], 'nl-NL', '02-01-2026'],
  [['sv'], 'sv-GB', '2026-01-02'],
  [['zh-Hant-TW'], 'zh-HANT', '2026/01/02'],
  [['zh_Hant_TW'], 'zh-HANT_TW', '02/01/2026'],
])('a device that prefers %j writes dates for %s', (locales, expected, date) => {
  mockLocales = locales;
  jest.isolateModules(() => {
    const { getDeviceLocale } = require('./getDeviceLocale') as typeof import('./getDeviceLocale');
    const { formatDate } = require('./formatDate') as typeof import('./formatDate');
    expect(getDeviceLocale()).toBe(expected);
    expect([formatDate('2026-01-02'), formatDate(new Date(2026, 0, 2))]).toEqual([date, date]);
    expect([formatDate(undefined), formatDate(null), formatDate(''), formatDate('soon')]).toEqual([
      '',
      '',
      '',
      '',
    ]);
  });
});
