/**
 * Takes date-fns by the function: its index runs all of its 250 modules, which bundlers without tree shaking carry
 * along and start with.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { node } = path;
      if (node.source.value !== 'date-fns' || node.importKind === 'type') return;
      if (!node.specifiers.every((specifier) => types.isImportSpecifier(specifier))) return;
      path.replaceWithMultiple(
        node.specifiers
          .filter(({ importKind }) => importKind !== 'type')
          .map((specifier) =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`date-fns/${specifier.imported.name ?? specifier.imported.value}`),
            ),
          ),
      );
    },
  },
});
