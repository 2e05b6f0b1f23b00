// What can be read of the native project without building it: each of these has stopped a build or a first start.
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { env } from '../steps.mjs';
import { findChangedByOtherSite } from './changedByOtherSite.mjs';
import { hasBuildId } from './hasBuildId.mjs';
import { findMissingInReactNative } from './missingInReactNative.mjs';
import { findLostMends } from './neededInAndroid.mjs';

const read = (file) => (fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '');
const ask = (question) =>
  JSON.parse(execSync(`npx expo-modules-autolinking ${question} --platform android --json`, { env }));
const complaints = [];

const kits = [
  ...Object.values(ask('react-native-config').dependencies).map(
    ({ platforms }) => platforms.android?.sourceDir,
  ),
  ...ask('resolve').modules.flatMap(({ projects }) => projects.map(({ sourceDir }) => sourceDir)),
].filter(Boolean);

for (const kit of kits) {
  if (/\bjcenter\(\)/.test(read(path.join(kit, 'build.gradle'))))
    complaints.push(`${kit} calls jcenter(), which Gradle no longer has`);
}

const rangesIn = (text, range) => new Set([...text.matchAll(range)].map(([, found]) => found));
const pinned = rangesIn(read('android/build.gradle'), /'([\d.]+\+)': '/g);
const gradleFiles = kits.flatMap((kit) =>
  ['build.gradle', 'gradle.properties'].map((name) => path.join(kit, name)),
);
const gradleTexts = gradleFiles.map(read).join('\n');
const asked = rangesIn(gradleTexts, /^(?!\s*(?:testImplementation|\/\/)).*["'=:](\d[\d.]*\+)/gm);
for (const range of asked) {
  if (!pinned.has(range)) complaints.push(`A kit asks for ${range}, and next month's build would differ`);
}
for (const range of pinned) {
  if (!asked.has(range)) complaints.push(`A release is chosen for ${range}, which no kit asks for`);
}

const { packages } = JSON.parse(read('package-lock.json'));
const drawing = Object.keys(packages).filter(
  (place) =>
    packages[place].peerDependencies?.['react-native'] &&
    !place.includes('/@react-native/') &&
    fs.existsSync(place),
);
const givenBack = read('src/platform/mendPlatform.ts');
for (const { use, file } of findMissingInReactNative(drawing)) {
  if (!givenBack.includes(`.${use.split('.').at(-1)} ??=`))
    complaints.push(`${file} uses ${use}, which React Native doesn't have`);
}

const manifest = read('android/app/src/main/AndroidManifest.xml');
const removed = [...manifest.matchAll(/android:name="([^"]+)" tools:node="remove"/g)].map(([, name]) => name);
const receivers = kits
  .flatMap((kit) => read(path.join(kit, 'src/main/AndroidManifest.xml')).split('<service').slice(1))
  .filter((service) => service.includes('com.google.firebase.MESSAGING_EVENT'))
  .map((service) => service.match(/android:name="\.?([^"]+)"/)[1]);
const left = receivers.filter((name) => !removed.some((other) => other.endsWith(name)));
if (left.length !== 1) complaints.push(`One service gets the system's pushes, not ${left.length}: ${left}`);

for (const [feature] of manifest.matchAll(/<uses-feature[^>]*>/g)) {
  if (!/required="false"/.test(feature) || !/tools:replace="android:required"/.test(feature))
    complaints.push(`A phone without this part wouldn't get the app: ${feature}`);
}

/** The release of a library that a kit names in its build file. */
const askedOf = (library) => gradleTexts.split(`${library}:`)[1]?.match(/^[\d.]+/)?.[0];

const ofKits = {
  [`'-jdk18on') + ':${askedOf('org.bouncycastle:bcutil-jdk15to18')}'`]:
    'Two kits bring the same classes of Bouncy Castle, which stops the build',
  [`'${askedOf('libyuv-android')}') wanted.useVersion('0.36.0')`]:
    "The store refuses the calls kit's libyuv, which phones with pages of 16 KB can't load",
};
complaints.push(...findLostMends(ofKits));
if (!(await hasBuildId())) complaints.push('Crash reports find no source map');

/** Nothing but these words ties `IdentityResult.java` to the identity kit. */
const asTheKitSays = [
  'checksActivityCode = 102040',
  'client.handleActivityResult(resultCode, data, new Onfido.OnfidoResultListener()',
  'void userCompleted(',
];
const identityKit = kits.find((kit) => kit.includes('@onfido'));
const listener = read(
  path.join(identityKit, 'src/main/java/com/onfido/reactnative/sdk/OnfidoSdkActivityEventListener.java'),
);
if (!asTheKitSays.every((words) => listener.includes(words)))
  complaints.push('The identity kit tells its results in another way than IdentityResult.java reads them');

const { client } = JSON.parse(read('android/app/google-services.json'));
for (const { api_key, client_info } of client) {
  if (!/^A[\w-]{38}$/.test(api_key[0].current_key))
    complaints.push(`Firebase refuses the key of ${client_info.android_client_info.package_name}`);
}

for (const file of findChangedByOtherSite()) {
  complaints.push(`${file} isn't the same after another site was built`);
}

if (await hasBuildId('web')) complaints.push('Browsers read all code twice before the first screen');
for (const complaint of complaints) console.error(complaint);
process.exit(complaints.length ? 1 : 0);
