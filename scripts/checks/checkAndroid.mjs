// What can be read of the native project without building it: each of these has stopped a build or a first start.
import { execSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { env } from '../steps.mjs';
import { hasBuildId } from './hasBuildId.mjs';
import { findMissingInReactNative } from './missingInReactNative.mjs';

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

const neededByGradle = {
  [`'-jdk18on') + ':${askedOf('org.bouncycastle:bcutil-jdk15to18')}'`]:
    'Two kits bring the same classes of Bouncy Castle, which stops the build',
  [`'${askedOf('libyuv-android')}') wanted.useVersion('0.36.0')`]:
    "The store refuses the calls kit's libyuv, which phones with pages of 16 KB can't load",
  'MaxMetaspaceSize=1536m': 'A release build runs out of memory for classes',
  'signingConfig signingConfigs.release': 'The app for the store is signed with the debug key',
};
const gradleProject = ['build.gradle', 'gradle.properties', 'app/build.gradle']
  .map((file) => read(`android/${file}`))
  .join('\n');
for (const [words, harm] of Object.entries(neededByGradle))
  if (!gradleProject.includes(words)) complaints.push(harm);
if (!(await hasBuildId())) complaints.push('Crash reports find no source map');

const needed = {
  USE_FULL_SCREEN_INTENT: "A call's screen won't open on a locked phone",
  MODIFY_AUDIO_SETTINGS: 'Video calls sound in the earpiece only',
  'microphone|connectedDevice|shortService': 'A call falls silent when the app is left',
  'android:supportsRtl="false"': 'An Arabic phone turns the English pages around',
  'locale|layoutDirection|fontScale|density': 'The payment sheet stays bound to an activity that is gone',
  'density|fontWeightAdjustment': 'So it does when somebody makes their texts bold',
  'navigation|touchscreen': 'A Bluetooth keyboard starts the app anew, and what was typed is lost',
  'app.launch.LaunchActivity': "The icon ends the bank's page of a payment that waits for it",
  'android.intent.category.INFO': 'Pressed notifications only bring the app to the front',
  'moveTaskToBack(true)': 'After the way back out of the app, the payment sheet no longer opens',
  'setOkHttpClientFactory(app.network.SendOnce())': 'An offer is made twice when the connection breaks',
  '<exclude domain="sharedpref" path="."': 'A new phone goes by what was refused on the old one',
};
const main = 'android/app/src/main';
const written = fs
  .readdirSync(main, { recursive: true })
  .filter((file) => /\.(kt|xml)$/.test(file))
  .map((file) => read(path.join(main, file)))
  .join();
for (const [words, harm] of Object.entries(needed)) if (!written.includes(words)) complaints.push(harm);

const { client } = JSON.parse(read('android/app/google-services.json'));
for (const { api_key, client_info } of client) {
  if (!/^A[\w-]{38}$/.test(api_key[0].current_key))
    complaints.push(`Firebase refuses the key of ${client_info.android_client_info.package_name}`);
}

const callCode = execSync('grep -rh CallScreen android/app/src/main/java', { encoding: 'utf8' });
if (!callCode.includes('CallScreen.begin(this)'))
  complaints.push('A call rings on a locked phone, but its screen stays behind the lock');

/** Lines without their order, in which a kit puts the manifest's services anew. */
const linesOf = (file) => read(file).split('\n').sort().join('\n');
const readProject = () =>
  new Map(
    fs
      .readdirSync('android', { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && !/(^|\/)(build|\.gradle|\.cxx)(\/|$)/.test(entry.parentPath))
      .map((entry) => path.join(entry.parentPath, entry.name))
      .map((file) => [file, linesOf(file)]),
  );
const before = readProject();
const otherSite = env.TARGET_DOMAIN === 'olvane' ? 'kestova' : 'olvane';
for (const site of [otherSite, env.TARGET_DOMAIN ?? ''])
  execSync('npm run native', { env: { ...env, TARGET_DOMAIN: site }, stdio: 'pipe' });
const after = readProject();
for (const file of new Set([...before.keys(), ...after.keys()])) {
  if (before.get(file) !== after.get(file))
    complaints.push(`${file} isn't the same after another site was built`);
}

if (await hasBuildId('web')) complaints.push('Browsers read all code twice before the first screen');
for (const complaint of complaints) console.error(complaint);
process.exit(complaints.length ? 1 : 0);
