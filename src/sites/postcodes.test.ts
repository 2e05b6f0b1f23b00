import { marketplace as brindlewick } from './brindlewick/marketplace';
import { marketplace as dravenmoor } from './dravenmoor/marketplace';
import { marketplace as kestova } from './kestova/marketplace';
import { marketplace as olvane } from './olvane/marketplace';
import { marketplace as quarvit } from './quarvit/marketplace';
import { marketplace as zelmora } from './zelmora/marketplace';

test.each([
  {
    site: brindlewick,
    good: ['SW1A 1AA', 'sw1a 1aa', 'M1 1AE', 'CR2 6XH', 'W1A 0AX', 'GIR 0AA'],
    bad: ['SW1A1AA', 'M1 1AE ', 'MI1 1A'],
  },
  {
    site: kestova,
    good: ['1012 AB', '1012ab', '1012'],
    bad: ['0123 AB', '1012 SA', '1012 ss', '1012  AB', '10123'],
  },
  { site: zelmora, good: ['00118'], bad: ['0118', '001180', '00118 '] },
  { site: quarvit, good: ['01001', '28013', '52001'], bad: ['00123', '53001', '2801'] },
  { site: olvane, good: ['1234', '12345', '123 45'], bad: ['123', '12 345', '123456'] },
  { site: dravenmoor, good: ['90210', '90210-1234'], bad: ['9021', '90210-12', '90210 1234'] },
])('$site.name knows its postcodes', ({ site, good, bad }) => {
  expect([...good, ...bad].filter((text) => site.postcodeRegex.test(text))).toEqual(good);
});
