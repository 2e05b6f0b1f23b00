const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const { inTurn, insert } = require('./changes.cjs');

/** Asked for by kits as "18.+" and the like: with releases, next month's build is today's. */
const releases = {
  '18.+': '18.1.3', // Facebook
  '23.6.+': '23.6.0', // Stripe, from 23.2 readable for React Native's Kotlin
  '23.10.+': '23.10.0', // Onfido
};

/**
 * React Native's cookies use what OkHttp 5 no longer has.
 * The updates and the identity check bring the same classes of Bouncy Castle under two names, which stops the build.
 * The calls kit's libyuv can't be loaded on phones with pages of 16 KB, and the store refuses it.
 */
const versionRules = `allprojects {
  configurations.configureEach {
    resolutionStrategy.eachDependency { wanted ->
      def release = [${Object.entries(releases).map(([range, release]) => `'${range}': '${release}'`)}][wanted.requested.version]
      if (release) wanted.useVersion(release)
      if (wanted.requested.group == 'com.squareup.okhttp3' && wanted.requested.version?.startsWith('5.')) wanted.useVersion('4.12.0')
      if (wanted.requested.group == 'org.bouncycastle' && wanted.requested.name.contains('-jdk')) wanted.useTarget(wanted.requested.group + ':' + wanted.requested.name.replaceFirst('-jdk.+', '-jdk18on') + ':1.81')
      if (wanted.requested.group == 'io.github.crow-misia.libyuv' && wanted.requested.version == '0.34.0') wanted.useVersion('0.36.0')
    }
  }
}`;

/** With the template's 512 MB for classes, release builds with this many kits end in "OutOfMemoryError: Metaspace". */
const withMemory = (config) =>
  withGradleProperties(config, (modConfig) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      modConfig.modResults,
      'org.gradle.jvmargs',
      '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
    );
    return modConfig;
  });

/** The operator's key and its passwords come from the environment: no file of the project, no command names them. */
const signing = `if (System.getenv('SIGNING_STORE_FILE')) {
    android {
        signingConfigs {
            release {
                storeFile rootDir.toPath().resolveSibling(System.getenv('SIGNING_STORE_FILE')).toFile()
                storePassword System.getenv('SIGNING_STORE_PASSWORD')
                keyAlias System.getenv('SIGNING_KEY_ALIAS')
                keyPassword System.getenv('SIGNING_KEY_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.release
            }
        }
    }
}`;

/** Gradle 9 has no jcenter(), which this kit's newest release still calls. */
const withoutJcenter = (config) =>
  withDangerousMod(config, [
    'android',
    (modConfig) => {
      const kit = path.join(
        modConfig.modRequest.projectRoot,
        'node_modules/@survicate/react-native-survicate/android/build.gradle',
      );
      const build = fs.readFileSync(kit, 'utf8');
      if (build.includes('jcenter()')) fs.writeFileSync(kit, build.replaceAll('jcenter()', 'mavenCentral()'));
      return modConfig;
    },
  ]);

module.exports = inTurn(
  insert(withProjectBuildGradle, 'version-rules', versionRules, {
    after: /^apply plugin: "com\.facebook\.react\.rootproject"/,
  }),
  insert(withAppBuildGradle, 'signing', signing, { before: /^dependencies \{/ }),
  withMemory,
  withoutJcenter,
);
