/*
 * Checks the line that a screen reader hears for a card: sexes become words, and empty facts
 * vanish without leaving a stray comma.
 */
import { setupTranslations, t } from '@/translations/i18n';
import { describeFacts } from './factsForScreenReaders';

// The real English texts are loaded, since the expected words come from them.
setupTranslations('en');

const litter = [
  { icon: 'Male' as const, value: '3' },
  { icon: 'Female' as const, value: '2' },
];

test.each<[string, Parameters<typeof describeFacts>[0], string]>([
  ['sexes are words, not symbols', ['Samoyed', litter, '£1,750'], 'Samoyed, 3 male, 2 female, £1,750'],
  ['what is not known is not said', [undefined, '', [], null, '£25'], '£25'],
])('%s', (_name, facts, expected) => {
  expect(describeFacts(facts, t)).toBe(expected);
});
