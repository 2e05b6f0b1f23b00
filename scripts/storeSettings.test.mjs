import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';
import { buildRecordOfPhone } from './buildRecord.mjs';
import { findUnfitSettings } from './storeSettings.mjs';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'store-'));
after(() => fs.rmSync(folder, { recursive: true }));
const makeFile = (name, text) => {
  const file = path.join(folder, name);
  fs.writeFileSync(file, text);
  return file;
};

const complete = {
  ENVIRONMENT: 'production',
  TARGET_DOMAIN: 'kestova',
  NATIVE_VERSION: '79',
  APP_BUNDLE_IDENTIFIER_ANDROID: 'com.pets.kestova',
  GOOGLE_SERVICES_FILE: makeFile('google-services.json', '{"package_name": "com.pets.kestova"}'),
  APP_LINK_URL: 'www.pets.test',
  PUBLIC_API_URL: 'https://api.pets.test/',
  SITE_URL: 'https://www.pets.test/',
  CLOUDFRONT_HOSTNAME: 'https://images.pets.test',
  UNLEASH_API_URL: 'https://flags.pets.test/api/frontend',
  UNLEASH_API_KEY: 'secret',
  OTEL_URL: 'https://logs.pets.test/v1/logs',
  OTEL_USER: 'mobile',
  OTEL_PASSWORD: 'secret',
  STREAM_CHAT_API_KEY: 'secret',
  GOOGLE_API_KEY_ANDROID: 'secret',
  GOOGLE_APP_ID: 'secret',
  FACEBOOK_APP_ID: '123',
  FACEBOOK_CLIENT_TOKEN: 'secret',
  APP_FEEDBACK_EMAIL: 'app@pets.test',
  SIGNING_STORE_FILE: 'package.json',
  SIGNING_STORE_PASSWORD: 'secret',
  SIGNING_KEY_ALIAS: 'upload',
  SIGNING_KEY_PASSWORD: 'secret',
};

const namesIn = (text = '') => [...text.matchAll(/^ {2}(\w+)/gm)].map(([, name]) => name);

test('with every setting nothing that the app reads is a stand-in', () => {
  assert.equal(findUnfitSettings(complete), undefined);
  const record = buildRecordOfPhone({ ...complete, SERVICES_URL: 'http://stand-in' });
  const standIns = Object.keys(record).filter((name) => /stand-in|example/.test(record[name]));
  // Nothing reads the first; the others are for the other system.
  assert.deepEqual(standIns.sort(), ['APP_BUNDLE_IDENTIFIER_IOS', 'APP_STORE_IOS_URL', 'CMS_ENDPOINT']);
  assert.match(record.APP_STORE_ANDROID_URL, /id=com\.pets\.kestova$/);
});

const cases = [
  ['an address without its last "/"', { PUBLIC_API_URL: 'https://api.pets.test' }, ['PUBLIC_API_URL']],
  ['https:// inside a host', { APP_LINK_URL: 'https://www.pets.test' }, ['APP_LINK_URL']],
  ['a version code that is no number', { NATIVE_VERSION: '1.2' }, ['NATIVE_VERSION']],
  ['broken JSON', { CONFIG_OVERRIDES: "{'live': {}}" }, ['CONFIG_OVERRIDES']],
  ['a version that the flags could not compare', { MARKETING_VERSION: '4.0' }, ['MARKETING_VERSION']],
  [
    'the package of another Firebase file',
    { GOOGLE_SERVICES_FILE: 'package.json' },
    ['GOOGLE_SERVICES_FILE'],
  ],
  ['a key file that is not there', { SIGNING_STORE_FILE: 'upload.jks' }, ['SIGNING_STORE_FILE']],
  ['a site that pays', { TARGET_DOMAIN: 'brindlewick' }, ['STRIPE_PUBLISHABLE_KEY_PET_PAYMENTS']],
  [
    "a server's key for payments",
    { TARGET_DOMAIN: 'dravenmoor', STRIPE_PUBLISHABLE_KEY_PAY_BY_PIN: 'sk_live_secret' },
    ['STRIPE_PUBLISHABLE_KEY_PAY_BY_PIN'],
  ],
  ['updates without a certificate', { UPDATES_URL: 'https://updates.pets.test' }, ['UPDATES_CERTIFICATE']],
];
for (const [name, settings, expected] of cases) {
  test(`named: ${name}`, () => {
    const unfit = findUnfitSettings({ ...complete, ...settings });
    assert.deepEqual(namesIn(unfit), expected);
    assert.doesNotMatch(unfit, /secret/);
  });
}

test('a build for testing needs nothing, and no app starts with broken JSON', () => {
  assert.equal(findUnfitSettings({ PUBLIC_API_URL: 'http://192.168.1.2:8080/' }), undefined);
  assert.deepEqual(namesIn(findUnfitSettings({ CONFIG_OVERRIDES: '{' })), ['CONFIG_OVERRIDES']);
});

test('a build for the store with one real setting stops before it begins, and names all the others', () => {
  const { PATH, HOME } = process.env;
  const { ENVIRONMENT: _itsOwn, PUBLIC_API_URL, ...forgotten } = complete;
  const { status, stderr } = spawnSync(process.execPath, ['scripts/store.mjs', makeFile('.env', '')], {
    env: { PATH, HOME, PUBLIC_API_URL },
    encoding: 'utf8',
  });
  assert.equal(status, 1);
  assert.deepEqual(namesIn(stderr), Object.keys(forgotten));
});

test('an update is built with the settings of its file alone, as they are written there', () => {
  const bin = path.join(folder, 'bin');
  fs.mkdirSync(bin);
  const tell =
    '#!/bin/sh\necho "$(basename "$0") $*|$TARGET_DOMAIN|$ENVIRONMENT|$EXPO_NO_DOTENV|$SIGNING_KEY_PASSWORD"\n';
  for (const name of ['npm', 'npx']) fs.writeFileSync(path.join(bin, name), tell, { mode: 0o755 });
  const settings = {
    ...complete,
    UPDATES_URL: 'https://updates.pets.test',
    UPDATES_CERTIFICATE: 'package.json',
    SIGNING_KEY_PASSWORD: 'a$HOME#b',
  };
  const text = Object.entries(settings).map(([name, value]) => `${name}='${value}'`);
  const { stdout, stderr } = spawnSync(
    process.execPath,
    ['scripts/store.mjs', makeFile('.env.kestova', text.join('\n')), '--update'],
    { env: { PATH: `${bin}:${process.env.PATH}`, HOME: folder }, encoding: 'utf8' },
  );
  assert.equal(stderr, '');
  const used = '|kestova|production|1|a$HOME#b';
  assert.deepEqual(stdout.trim().split('\n'), [
    `npm run native -- --clean${used}`,
    `npx expo export --platform android --output-dir dist/update${used}`,
    'Ready for the update server: dist/update',
  ]);
});
