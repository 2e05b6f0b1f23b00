import { makeTextTable } from '@/translations/makeTextTable';
import { translations } from '@/translations/translations';
import { getBrindlewickDomain } from './brindlewick/domain';
import { getDravenmoorDomain } from './dravenmoor/domain';
import { getKestovaDomain } from './kestova/domain';
import { getOlvaneDomain } from './olvane/domain';
import { getQuarvitDomain } from './quarvit/domain';
import type { SiteDomain } from './SiteDomain';
import { getZelmoraDomain } from './zelmora/domain';

/** What says of which countries it speaks. */
const signs: [RegExp, string][] = [
  [/£|\b(GBP|UK|Brit(ain|ish)|United Kingdom|England|Scot(land|tish)|Wales|Welsh|Northern Ireland)\b/, 'gb'],
  [/\b(sort code|council|assured breeder|KC|GCCF|PAAG)\b/i, 'gb'],
  [/\$(?=[\d{])|\b(USD?|USA|U\.S\.|United States|America|ZIP code|routing number)\b/, 'us'],
  [/€|\b(EUR|euros?)\b/, 'nl es it'],
  [/\b(Netherlands|Holland|Dutch)\b/, 'nl'],
  [/\b(Spain|Spanish)\b/, 'es'],
  [/\b(Italy|Italian)\b/, 'it'],
  [/\b(Sweden|Swedish|SEK|kr)\b/, 'se'],
  [/Brindlewick/, 'gb'],
  [/\b(pets?|pupp(y|ies)|dogs?|cats?|kittens?|litters?|breeders?)\b/i, 'gb us nl es it'],
  [/\bflat\b|\bgarden/i, 'gb nl es it se'],
  [/\bpostcode/i, 'gb nl es it se'],
];

/** What is said of animals that come in litters, of their breeders and of payments for them. */
const aboutPets = new RegExp(
  [
    'accountTypes:(?!Company|Individual|Rescue)',
    'addListing:mediaUploadForm|breedersLicense:|buyer|categories|filters:|home:|negotiation|onBoarding:moneyIsSafe',
    'chat:(adminMessage.petContext|payByPin|petContext)',
    'common:(pet|success|updateProfileTile)',
    'listingDetails:(?!attributes.breed$|report)',
    'listings:supportAndPrivacy|listingTile:details.pet|myAccount:(profile.tabs.parents|kcLicense)',
    'payByPin|pet[A-Z]|pushNotification:chat|routing:|server:|validation:|userIntent:|userProfile:parents',
    'userDetails:userBadges.(Breeder|License)',
  ]
    .map((keys) => `^(${keys})`)
    .join('|'),
);

/** Names of breeds and of the countries that one can choose from. */
const names = /^countries:|^categoriesInfo:categoryAttributeOptions|^categoriesSeo:.*\.name$/;

/** Texts that only some sites show. */
const isShown = (key: string, marketplace: SiteDomain['marketplace']) => {
  if (names.test(key)) return false;
  if (key.startsWith('myAccount:kcLicense.'))
    return marketplace.kcLicense.enabled && key.endsWith(marketplace.kcLicense.title);
  if (key.startsWith('listingDetails:welfareBanner')) return marketplace.welfareBanner.enabled;
  if (/^petInsurance:|freeInsurance|terms-2\.section-4/.test(key))
    return marketplace.petInsurance.acceptedSubcategories.length > 0;
  if (aboutPets.test(key)) return marketplace.breederDirectory.categories.length > 0;
  return true;
};

const flatten = (value: unknown, key: string): [string, string][] =>
  typeof value === 'string'
    ? [[key, value]]
    : Object.entries(value ?? {}).flatMap(([name, inner]) =>
        flatten(inner, key.endsWith(':') ? `${key}${name}` : `${key}.${name}`),
      );

test.each([
  getBrindlewickDomain,
  getDravenmoorDomain,
  getKestovaDomain,
  getOlvaneDomain,
  getQuarvitDomain,
  getZelmoraDomain,
])('%o speaks of no other site’s country or money', (getSite) => {
  const { marketplace, texts } = getSite();
  const table = makeTextTable(texts, marketplace.name);
  const foreign = Object.keys(translations)
    .flatMap((namespace) => flatten(table[namespace], `${namespace}:`))
    .filter(
      ([key, text]) =>
        isShown(key, marketplace) &&
        signs.some(([sign, countries]) => !countries.includes(marketplace.countryCode) && sign.test(text)),
    );
  expect(foreign).toEqual([]);
});
