import { UserTypeEnum } from '@/shared-common/schema.generated';
import { extractIdFromUserSlug } from '@/shared-common/urls/userHandle';
import { getBrindlewickDomain } from './brindlewick/domain';
import { getDravenmoorDomain } from './dravenmoor/domain';
import { getKestovaDomain } from './kestova/domain';
import { getOlvaneDomain } from './olvane/domain';
import { getQuarvitDomain } from './quarvit/domain';
import { getZelmoraDomain } from './zelmora/domain';

const id = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';

test.each([
  ['brindlewick', getBrindlewickDomain, '/breeder/'],
  ['dravenmoor', getDravenmoorDomain, '/breeder/'],
  ['kestova', getKestovaDomain, '/fokker/'],
  ['olvane', getOlvaneDomain, undefined],
  ['quarvit', getQuarvitDomain, '/criadero/'],
  ['zelmora', getZelmoraDomain, '/allevamento/'],
])('%s: a shared profile leads back to its user', (_site, getDomain, breederBase) => {
  const { routing } = getDomain();
  expect(routing.breederBase).toBe(breederBase);
  const bases = {
    [UserTypeEnum.Breeder]: breederBase ?? routing.userBase,
    [UserTypeEnum.Individual]: routing.userBase,
  };
  for (const [type, base] of Object.entries(bases)) {
    const generalInformations = { firstName: 'Anna', lastName: 'Smith', userType: { type } };
    const link = routing.user({ id, generalInformations });
    expect(link.startsWith(base)).toBe(true);
    expect(extractIdFromUserSlug(link.slice(base.length, -1))).toBe(id);
  }
});
