const fs = require('node:fs');
const path = require('node:path');

/** Packages whose index runs all of their modules, and where it stands. */
const indexes = { 'date-fns': undefined, graphql: 'index.mjs', rxjs: 'dist/esm5/index.js' };

const exportsFrom = /export\s*\{([^}]*)\}\s*from\s*'([^']+)'/g;

/** By exported name, the file that defines it and its name there. */
const readIndex = (file) => {
  const found = new Map();
  if (!fs.existsSync(file)) return found;
  for (const [, names, from] of fs.readFileSync(file, 'utf8').matchAll(exportsFrom)) {
    const source = path.join(path.dirname(file), from);
    const further = from.endsWith('/index.mjs') ? readIndex(source) : new Map();
    for (const entry of names.replace(/\/\/.*/g, '').split(',')) {
      const [name, exported = name] = entry.trim().split(/\s+as\s+/);
      if (name) found.set(exported, further.get(name) ?? { source, name });
    }
  }
  return found;
};

const known = {};

const findDefinition = (library, name) => {
  const index = indexes[library];
  if (!index) return { request: `${library}/${name}`, name };
  const file = path.join(path.dirname(require.resolve(`${library}/package.json`)), index);
  known[library] ??= readIndex(file);
  const definition = known[library].get(name);
  if (!definition) return undefined;
  return {
    request: `${library}/${path.relative(path.dirname(file), definition.source)}`,
    name: definition.name,
  };
};

/** Takes what a file imports from where it is defined: bundlers without tree shaking carry the whole index along. */
module.exports = ({ types }) => {
  const direct = (path, isNamed, makeDirect) => {
    const { source, specifiers, importKind, exportKind, loc } = path.node;
    if (!(source?.value in indexes) || (importKind ?? exportKind) === 'type') return;
    if (!specifiers.every(isNamed)) return;
    const statements = specifiers
      .filter((specifier) => specifier.importKind !== 'type' && specifier.exportKind !== 'type')
      .map((specifier) => {
        const { name } = specifier.imported ?? specifier.local;
        const definition = findDefinition(source.value, name);
        if (!definition) return undefined;
        const statement = makeDirect(specifier, types.identifier(definition.name));
        statement.source = types.stringLiteral(definition.request);
        // By its place in the file, Metro tells an import from a `require`.
        statement.loc = loc;
        return statement;
      });
    if (!statements.includes(undefined)) path.replaceWithMultiple(statements);
  };

  return {
    visitor: {
      ImportDeclaration: (path) =>
        direct(path, types.isImportSpecifier, ({ local }, name) =>
          types.importDeclaration([types.importSpecifier(local, name)], path.node.source),
        ),
      ExportNamedDeclaration: (path) =>
        direct(path, types.isExportSpecifier, ({ exported }, name) =>
          types.exportNamedDeclaration(null, [types.exportSpecifier(name, exported)], path.node.source),
        ),
    },
  };
};
