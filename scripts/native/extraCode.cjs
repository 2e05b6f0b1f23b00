const fs = require('node:fs');
const path = require('node:path');
const { withMainActivity, withMainApplication } = require('expo/config-plugins');
const { inTurn, insert, writeFiles } = require('./changes.cjs');

/**
 * Opened from the list of recent apps, Android hands the link of the last time over once more.
 * The notifications kit tells of a press itself, and would find it here again at every start of the app's code.
 */
const forgetOldLink = `    val isOpenedAgain = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOpenedAgain) intent.data = null
    intent.removeExtra("notification")`;

/** A link to an app whose process has ended comes before React Native listens, which asks for the intent later. */
const keepNewLink = `  override fun onNewIntent(intent: android.content.Intent) {
    intent.removeExtra("notification")
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/**
 * From Android 12 on, the way back ends an app that was opened by a link, a push or the store. Its process lives on, and
 * with it the payment kit, whose sheet would then open for an activity that is gone.
 */
const stayOnBack = '    if (moveTaskToBack(true)) return';

const keepIdentityResult = `  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    app.identity.IdentityResult.keep(this, requestCode, resultCode, data)
    super.onActivityResult(requestCode, resultCode, data)
  }`;

/** The identity check runs in a process of its own, which starts the application again: Firebase would crash there. */
const leaveIdentityCheckAlone = `    val processes = (getSystemService(ACTIVITY_SERVICE) as android.app.ActivityManager).runningAppProcesses.orEmpty()
    if (processes.any { it.pid == android.os.Process.myPid() && it.processName.endsWith(":onfido_process") }) return`;

const sendOnce =
  '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(app.network.SendOnce())';

/** Android looks for each class in the folders of its package: `app.calls` is `java/app/calls`. */
const classes = [
  'calls/CallScreen.java',
  'calls/CallsPackage.java',
  'identity/IdentityResult.java',
  'launch/LaunchActivity.java',
  'network/SendOnce.java',
].map((file) => [`java/app/${file}`, fs.readFileSync(path.join(__dirname, path.basename(file)))]);

module.exports = inTurn(
  insert(withMainActivity, 'forget-old-link', forgetOldLink, { before: /super\.onCreate\(/ }),
  insert(withMainActivity, 'show-calls-over-lock', '    app.calls.CallScreen.begin(this)', {
    after: /super\.onCreate\(/,
  }),
  insert(withMainActivity, 'keep-new-link', keepNewLink, { after: /^class MainActivity/ }),
  insert(withMainActivity, 'keep-identity-result', keepIdentityResult, { after: /^class MainActivity/ }),
  insert(withMainActivity, 'stay-on-back', stayOnBack, {
    after: /override fun invokeDefaultOnBackPressed\(/,
  }),
  insert(withMainApplication, 'identity-check-apart', leaveIdentityCheckAlone, {
    after: /super\.onCreate\(\)/,
  }),
  insert(withMainApplication, 'requests-sent-once', sendOnce, { before: /loadReactNative\(this\)/ }),
  writeFiles(Object.fromEntries(classes)),
);
