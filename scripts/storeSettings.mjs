// What settings have to be, and which ones an app for the store can't do without.
import fs from 'node:fs';
import { require as load } from 'tsx/cjs/api';

const { SiteName } = load('../src/shared-common/enums/SiteName.ts', import.meta.url);
const sites = Object.values(SiteName);

const matches = (pattern) => (value) => pattern.test(value);
const isFile = (value) => fs.statSync(value, { throwIfNoEntry: false })?.isFile() === true;
const isTableOfServers = (value) => {
  try {
    return Object.values(JSON.parse(value)).every((settings) => Object(settings) === settings);
  } catch {
    return false;
  }
};

/** The forms that a value can have: each in the words of the complaint, and as the test that a value must pass. */
const anything = ['', Boolean];
const file = ['a file, its path seen from the project', isFile];
const address = ['an address with https://', matches(/^https:\/\/[^/\s]+\S*$/)];
const folder = ['an address with https:// and a "/" at the end', matches(/^https:\/\/[^/\s]+\/(\S*\/)?$/)];
const scheme = ['what stands before "://", in small letters', matches(/^[a-z][a-z\d+.-]*$/)];
/** Services take what is sent to another region than the account's, and drop it. */
const region = ['US or EU, where the account is kept', matches(/^(US|EU)$/)];
const publicKey = ['a key that begins with pk_', matches(/^pk_\S+$/)];

/** Needed for the store: a stand-in would be found out only by the people who got the app. */
const needed = {
  TARGET_DOMAIN: [`one of ${sites.join(', ')}`, (value) => sites.includes(value)],
  NATIVE_VERSION: ["a whole number above the store's last one", matches(/^[1-9]\d{0,9}$/)],
  APP_BUNDLE_IDENTIFIER_ANDROID: [
    "the package's name in the store, such as com.company.app",
    matches(/^(?!example\.)[a-z]\w*(\.[a-z]\w*)+$/i),
  ],
  GOOGLE_SERVICES_FILE: [
    "Firebase's google-services.json with this package",
    (value, { APP_BUNDLE_IDENTIFIER_ANDROID: name }) =>
      isFile(value) && fs.readFileSync(value, 'utf8').includes(`"${name}"`),
  ],
  APP_LINK_URL: ['a host without https:// and "/"', matches(/^[\w-]+(\.[\w-]+)+$/)],
  PUBLIC_API_URL: folder,
  SITE_URL: folder,
  CLOUDFRONT_HOSTNAME: ['https:// and a host, without "/" at the end', matches(/^https:\/\/[^/\s]+$/)],
  UNLEASH_API_URL: address,
  UNLEASH_API_KEY: anything,
  OTEL_URL: address,
  OTEL_USER: anything,
  OTEL_PASSWORD: anything,
  STREAM_CHAT_API_KEY: anything,
  GOOGLE_API_KEY_ANDROID: anything,
  GOOGLE_APP_ID: anything,
  FACEBOOK_APP_ID: ['a number', matches(/^[1-9]\d*$/)],
  FACEBOOK_CLIENT_TOKEN: anything,
  APP_FEEDBACK_EMAIL: ['an e-mail address', matches(/^\S+@\S+$/)],
  SIGNING_STORE_FILE: file,
  SIGNING_STORE_PASSWORD: anything,
  SIGNING_KEY_ALIAS: anything,
  SIGNING_KEY_PASSWORD: anything,
};

/** What any build may leave out, and can't have in another form. */
const optional = {
  MARKETING_VERSION: ['three numbers with dots between', matches(/^\d+\.\d+\.\d+$/)],
  APP_SCHEME: scheme,
  APP_URL_SCHEME: scheme,
  APP_STORE_ANDROID_URL: address,
  SENTRY_DSN: address,
  AMPLITUDE_SERVER_ZONE: region,
  CUSTOMER_IO_REGION: region,
  CONFIG_OVERRIDES: ['JSON such as {"name": {"PUBLIC_API_URL": "…"}}', isTableOfServers],
};

const paymentKeysOf = (site) => {
  if (!sites.includes(site)) return {};
  const { marketplace } = load(`../src/sites/${site}/marketplace.ts`, import.meta.url);
  return {
    ...(marketplace.petPayments.isEnabled && { STRIPE_PUBLISHABLE_KEY_PET_PAYMENTS: publicKey }),
    ...(marketplace.payByPin?.isEnabled && { STRIPE_PUBLISHABLE_KEY_PAY_BY_PIN: publicKey }),
  };
};

const neededWith = (env) => ({
  ...needed,
  ...paymentKeysOf(env.TARGET_DOMAIN),
  ...(env.UPDATES_URL && { UPDATES_URL: address, UPDATES_CERTIFICATE: file }),
  // The hosted update service refuses whoever names no channel.
  ...(/^https:\/\/u\.expo\.dev\//.test(env.UPDATES_URL ?? '') && { UPDATES_CHANNEL: anything }),
  // Its upload of source maps would end the build after all the rest.
  ...(env.SENTRY_PROJECT && { SENTRY_ORG: anything, SENTRY_AUTH_TOKEN: anything }),
});

/** Names every setting that is missing or unfit, in one text, or nothing. Without the values: some are secret. */
export const findUnfitSettings = (env) => {
  const lines = [
    ...Object.entries(env.ENVIRONMENT === 'production' ? neededWith(env) : {}),
    ...Object.entries(optional).filter(([name]) => env[name]),
  ]
    .filter(([name, [, fits]]) => !env[name] || !fits(env[name], env))
    .map(([name, [words]]) => `${name} ${env[name] ? "doesn't fit" : 'is missing'}${words && `: ${words}`}`);
  return lines.length ? ["The app can't be built with these settings:", ...lines].join('\n  ') : undefined;
};
