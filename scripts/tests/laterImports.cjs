/** Jest can't load a part of the app later by `import()`; by `require` it can. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(NAME))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(load({ NAME: parentPath.node.arguments[0] }));
      },
    },
  };
};
