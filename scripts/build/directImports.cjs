const fs = require('node:fs');
const path = require('node:path');

/** Names whose index runs all modules of a package, and the index that a bundler takes for each. */
const indexes = {
  'date-fns': undefined,
  graphql: 'graphql/index.mjs',
  rxjs: 'rxjs/dist/esm5/index.js',
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/cache': '@apollo/client/cache/index.js',
  '@apollo/client/errors': '@apollo/client/errors/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/link/http': '@apollo/client/link/http/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
  '@react-navigation/routers': '@react-navigation/routers/lib/module/index.js',
};
const packages = path.join(__dirname, '../../node_modules');

const exportsFrom = /export\s*(?:\{([^}]*)\}|\*)\s*from\s*['"]([^'"]+)['"]/g;
const comments = /\/\*[\s\S]*?\*\/|\/\/.*/g;

const known = new Map();

/** By exported name, the file that defines it and its name there. */
const readIndex = (file) => {
  const definitions = known.get(file) ?? new Map();
  if (known.has(file) || !fs.existsSync(file)) return definitions;
  known.set(file, definitions);
  for (const [, names, from] of fs.readFileSync(file, 'utf8').replace(comments, '').matchAll(exportsFrom)) {
    const source = from.startsWith('.') ? path.join(path.dirname(file), from) : inPackages(indexes[from]);
    const isIndex = source && /^index\./.test(path.basename(source));
    const further = isIndex ? readIndex(source) : new Map();
    if (!names) for (const [name, definition] of further) definitions.set(name, definition);
    for (const entry of (source && names?.split(',')) || []) {
      const [name, exported = name] = entry.trim().split(/\s+as\s+/);
      if (name) definitions.set(exported, further.get(name) ?? { source, name });
    }
  }
  return definitions;
};

const inPackages = (file) => file && path.join(packages, file);

const findDefinition = (library, name, user) => {
  const index = indexes[library];
  if (!index) return { request: `${library}/${name}`, name };
  const definition = readIndex(inPackages(index)).get(name);
  if (!definition) return undefined;
  const request = path.relative(path.dirname(user), definition.source).replaceAll(path.sep, '/');
  return { request: request.startsWith('.') ? request : `./${request}`, name: definition.name };
};

/** Takes what a file imports from where it is defined: bundlers without tree shaking carry the whole index along. */
module.exports = ({ types }) => {
  const direct = (path, { filename }, isNamed, makeDirect) => {
    const { source, specifiers, importKind, exportKind, loc } = path.node;
    if (!(source?.value in indexes) || (importKind ?? exportKind) === 'type') return;
    if (!specifiers.every(isNamed)) return;
    const defined = specifiers
      .filter((specifier) => specifier.importKind !== 'type' && specifier.exportKind !== 'type')
      .map((specifier) => {
        const { name } = specifier.imported ?? specifier.local;
        return { specifier, name, definition: findDefinition(source.value, name, filename) };
      });
    if (defined.length && !defined.some(({ definition }) => definition)) return;
    const statements = defined.map(({ specifier, name, definition }) => {
      const statement = makeDirect(specifier, types.identifier(definition?.name ?? name));
      // What the index itself defines stays there.
      statement.source = types.stringLiteral(definition?.request ?? source.value);
      // By its place in the file, Metro tells an import from a `require`.
      statement.loc = loc;
      return statement;
    });
    path.replaceWithMultiple(statements);
  };

  return {
    visitor: {
      ImportDeclaration: (path, state) =>
        direct(path, state, types.isImportSpecifier, ({ local }, name) =>
          types.importDeclaration([types.importSpecifier(local, name)], path.node.source),
        ),
      ExportNamedDeclaration: (path, state) =>
        direct(path, state, types.isExportSpecifier, ({ exported }, name) =>
          types.exportNamedDeclaration(null, [types.exportSpecifier(name, exported)], path.node.source),
        ),
    },
  };
};
