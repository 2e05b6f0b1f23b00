import fs from 'node:fs';
import path from 'node:path';

/** What the native project gets beyond the template, by words that only the mend itself writes. */
const needed = {
  'MaxMetaspaceSize=1536m': 'A release build runs out of memory for classes',
  'signingConfig signingConfigs.release': 'The app for the store is signed with the debug key',
  USE_FULL_SCREEN_INTENT: "A call's screen won't open on a locked phone",
  'CallScreen.begin(this)': 'A call rings on a locked phone, but its screen stays behind the lock',
  MODIFY_AUDIO_SETTINGS: 'Video calls sound in the earpiece only',
  'microphone|connectedDevice|shortService': 'A call falls silent when the app is left',
  'android:supportsRtl="false"': 'An Arabic phone turns the English pages around',
  'locale|layoutDirection|fontScale|density': 'The payment sheet stays bound to an activity that is gone',
  'density|fontWeightAdjustment': 'So it does when somebody makes their texts bold',
  'navigation|touchscreen': 'A Bluetooth keyboard starts the app anew, and what was typed is lost',
  'android:name="app.launch.LaunchActivity"': "The icon ends the bank's page of a payment that waits for it",
  'android.intent.category.INFO': 'Pressed notifications only bring the app to the front',
  'moveTaskToBack(true)': 'After the way back out of the app, the payment sheet no longer opens',
  'endsWith(":onfido_process")': 'The identity check crashes as it opens',
  'IdentityResult.keep(this': 'Photos of an identity check that outlived the app are asked for again',
  'setOkHttpClientFactory(app.network.SendOnce())': 'An offer is made twice when the connection breaks',
  '<exclude domain="sharedpref" path="."': 'A new phone goes by what was refused on the old one',
};

const isText = (file) => /\.(gradle|properties|kt|xml)$/.test(file);

/** What goes wrong in a project without some of these words, and without those that a caller adds. */
export const findLostMends = (others) => {
  const files = ['build.gradle', 'gradle.properties', 'app/build.gradle'].concat(
    fs.readdirSync('android/app/src/main', { recursive: true }).map((file) => `app/src/main/${file}`),
  );
  const written = files.filter(isText).map((file) => fs.readFileSync(path.join('android', file), 'utf8'));
  return Object.entries({ ...needed, ...others })
    .filter(([words]) => !written.some((text) => text.includes(words)))
    .map(([, harm]) => harm);
};
