import fs from 'node:fs';
import path from 'node:path';
import ts from 'typescript';

const OTHER_FILES = /\.d\.ts$|\.(web|ios|macos|windows|test)\.|(^|\/)(web|commonjs|__tests__|node_modules)\//;
const IMPORT = /import\s+(?:\w+,\s*)?\{([^}]*)\}\s*from\s*['"]react-native['"]/g;
const COMMENT = /\/\*[\s\S]*?\*\/|(?<!:)\/\/.*/g;

/** React Native's public interface, as its types have it. Gives whether it has a name, or a member of that name. */
const readInterface = () => {
  const probe = path.resolve('probe.ts');
  const options = { module: ts.ModuleKind.Preserve, customConditions: ['react-native'], types: [] };
  const host = ts.createCompilerHost(options);
  const { fileExists, getSourceFile } = host;
  host.fileExists = (file) => file === probe || fileExists(file);
  host.getSourceFile = (file, ...others) =>
    file === probe
      ? ts.createSourceFile(file, "export * from 'react-native';", ts.ScriptTarget.ESNext)
      : getSourceFile(file, ...others);
  const program = ts.createProgram([probe], options, host);
  const checker = program.getTypeChecker();
  const file = checker.getSymbolAtLocation(program.getSourceFile(probe));
  const symbols = new Map(checker.getExportsOfModule(file).map((symbol) => [symbol.name, symbol]));
  // A few parts have no types.
  const parts = fs.readFileSync('node_modules/react-native/index.js', 'utf8');

  return (name, member) => {
    const found = symbols.get(name);
    if (!found || !member) return Boolean(found) || parts.includes(`get ${name}()`);
    const symbol = found.flags & ts.SymbolFlags.Alias ? checker.getAliasedSymbol(found) : found;
    const type = checker.getTypeOfSymbol(symbol);
    const isOpen = type.flags & ts.TypeFlags.Any || checker.getIndexInfosOfType(type).length;
    return isOpen || checker.getPropertyOfType(type, member) || symbol.exports?.has(member);
  };
};

const sourcesOf = (kit) => {
  const { 'react-native': source, module, main } = JSON.parse(fs.readFileSync(`${kit}/package.json`, 'utf8'));
  const folder = path.join(kit, path.dirname(source ?? module ?? main ?? 'index.js'));
  return fs
    .readdirSync(folder, { recursive: true })
    .filter((file) => /\.[jt]sx?$/.test(file) && !OTHER_FILES.test(file))
    .map((file) => path.join(folder, file));
};

/** What kits use of React Native without asking whether it is there, though it isn't: "View.name in file". */
export const findMissingInReactNative = (kits) => {
  const has = readInterface();
  const missing = [];
  for (const file of kits.flatMap(sourcesOf)) {
    const text = fs.readFileSync(file, 'utf8').replace(COMMENT, '');
    const names = [...text.matchAll(IMPORT)].flatMap(([, list]) => list.split(','));
    for (const [name, alias = name] of names.map((one) => one.trim().split(/\s+as\s+/))) {
      // A platform has some of its own.
      if (!name || name.startsWith('type ') || name === 'Platform') continue;
      if (!has(name)) missing.push({ use: name, file });
      for (const [use, member] of text.matchAll(new RegExp(`(?<!\\w|[^.]\\.)${alias}\\.(\\w+)`, 'g'))) {
        const isAskedFor = text.includes(`(${use})`) || text.includes(`${use}?.`);
        if (has(name) && !has(name, member) && !isAskedFor) missing.push({ use: `${name}.${member}`, file });
      }
    }
  }
  return missing;
};
