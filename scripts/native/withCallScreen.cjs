const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withDangerousMod, withMainActivity } = require('expo/config-plugins');

/** A call opens the app behind the lock, where nothing is drawn: see `CallScreen.java`. */
const withBeginning = (config) =>
  withMainActivity(config, ({ modResults, ...others }) => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'show-calls-over-lock',
      src: modResults.contents,
      newSrc: '    app.calls.CallScreen.begin(this)',
      anchor: /super\.onCreate\(/,
      offset: 1,
      comment: '//',
    });
    return { ...others, modResults: { ...modResults, contents } };
  });

const withClass = (config) =>
  withDangerousMod(config, [
    'android',
    (modConfig) => {
      const folder = path.join(modConfig.modRequest.platformProjectRoot, 'app/src/main/java/app/calls');
      fs.mkdirSync(folder, { recursive: true });
      fs.copyFileSync(path.join(__dirname, 'CallScreen.java'), path.join(folder, 'CallScreen.java'));
      return modConfig;
    },
  ]);

module.exports = (config) => withClass(withBeginning(config));
