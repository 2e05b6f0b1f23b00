import type { Config as BuildSettings } from '@/config/Config';
import { SiteName } from '@/shared-common/enums/SiteName';
import { setupTranslations, t } from '@/translations/i18n';
import { getBrindlewickDomain } from './brindlewick/domain';
import { getDravenmoorDomain } from './dravenmoor/domain';
import { getKestovaDomain } from './kestova/domain';
import { getOlvaneDomain } from './olvane/domain';
import { getQuarvitDomain } from './quarvit/domain';
import { getZelmoraDomain } from './zelmora/domain';

const loadSite = (TARGET_DOMAIN?: string) => {
  let facade: typeof import('@/sites') | undefined;
  jest.isolateModules(() => {
    const { Config } = require('@/config/Config') as { Config: typeof BuildSettings };
    Object.assign(Config, { TARGET_DOMAIN, APP_TITLE: 'Any title' });
    facade = require('@/sites');
  });
  return facade as typeof import('@/sites');
};

test.each(Object.values(SiteName))('a build for %s shows that site', (site) => {
  const { appTitle, categoriesInfo, defaultCurrency, domain, icons, logo, marketplace } = loadSite(site);
  expect([domain, marketplace.name.toLowerCase(), appTitle]).toEqual([site, site, 'Any title']);
  expect(defaultCurrency).toBe(marketplace.currency.code);
  expect(Object.entries(icons).filter(([, drawing]) => !drawing)).toEqual([]);
  expect('se' in icons).toBe(site === SiteName.Olvane);
  expect(icons.smallLogo).toBe(logo);
  expect(Object.keys(categoriesInfo)).toContain(Object.values(marketplace.subcategories)[0]?.[0]);
});

test.each([
  [getDravenmoorDomain, 'under $500'],
  [getKestovaDomain, 'under €500'],
  [getOlvaneDomain, 'under 500 kr'],
  [getQuarvitDomain, 'under 500 €'],
  [getZelmoraDomain, 'under 500 €'],
  [getBrindlewickDomain, 'under £500'],
])('%o: the texts name the site and its money', (getSite, text) => {
  const { marketplace, texts } = getSite();
  setupTranslations(marketplace.locale, texts, marketplace.name);
  expect(t('common:under', { maxPrice: '500' })).toBe(text);
  expect(t('common:pageTitle', { title: 'By Brindlewick' })).toBe(`By Brindlewick | ${marketplace.name}`);
});

test.each(['Brindlewick', '', undefined])('a build for "%s" does not start', (site) => {
  expect(() => loadSite(site)).toThrow(`Domain ${site} is not supported`);
});
