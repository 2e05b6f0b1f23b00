const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withDangerousMod } = require('expo/config-plugins');

/** One plugin of several changes. */
exports.inTurn =
  (...changes) =>
  (config, options) =>
    changes.reduce((changed, change) => change(changed, options), config);

/** Puts code before the first line that fits, or after it. The tag finds it again when the project is made anew. */
exports.insert = (withFile, tag, code, { before, after }) => {
  const place = before ? { anchor: before, offset: 0 } : { anchor: after, offset: 1 };
  return (config) =>
    withFile(config, ({ modResults, ...others }) => {
      const merged = { src: modResults.contents, newSrc: code, tag, comment: '//', ...place };
      const { contents } = CodeGenerator.mergeContents(merged);
      return { ...others, modResults: { ...modResults, contents } };
    });
};

/** By their places below the app's `src/main`. */
exports.writeFiles = (files) => (config) =>
  withDangerousMod(config, [
    'android',
    (modConfig) => {
      for (const [place, text] of Object.entries(files)) {
        const file = path.join(modConfig.modRequest.platformProjectRoot, 'app/src/main', place);
        fs.mkdirSync(path.dirname(file), { recursive: true });
        fs.writeFileSync(file, text);
      }
      return modConfig;
    },
  ]);
