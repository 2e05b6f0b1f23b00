import { marketplace as brindlewick } from './brindlewick/marketplace';
import { marketplace as dravenmoor } from './dravenmoor/marketplace';
import { marketplace as kestova } from './kestova/marketplace';
import { marketplace as olvane } from './olvane/marketplace';
import { marketplace as quarvit } from './quarvit/marketplace';
import { marketplace as zelmora } from './zelmora/marketplace';

test.each([
  [
    brindlewick,
    ['SW1A 1AA', 'sw1a 1aa', 'M1 1AE', 'CR2 6XH', 'W1A 0AX', 'GIR 0AA'],
    ['SW1A1AA', 'M1 1AE ', 'MI1 1A'],
  ],
  [kestova, ['1012 AB', '1012ab', '1012'], ['0123 AB', '1012 SA', '1012 ss', '1012  AB', '10123']],
  [zelmora, ['00118'], ['0118', '001180', '00118 ']],
  [quarvit, ['01001', '28013', '52001'], ['00123', '53001', '2801']],
  [olvane, ['1234', '12345', '123 45'], ['123', '12 345', '123456']],
  [dravenmoor, ['90210', '90210-1234'], ['9021', '90210-12', '90210 1234']],
])('$name knows its postcodes', ({ postcodeRegex }, good, bad) => {
  const isPostcode = (text: string) => postcodeRegex.test(text);
  expect([...good, ...bad].filter(isPostcode)).toEqual(good);
});
