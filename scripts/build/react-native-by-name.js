// The router's files ask for all of React Native at once, and the browser would get every piece with the start:
// `const rn = require('react-native'); rn.View` becomes `const { View } = require('react-native')`, which the preset
// then leads to the piece's own file.
module.exports = ({ types: t }) => ({
  visitor: {
    VariableDeclaration(path, { file }) {
      const [{ id, init }] = path.node.declarations;
      if (file.opts.caller?.platform !== 'web' || !t.isIdentifier(id)) return;
      if (!t.isCallExpression(init) || init.callee.name !== 'require') return;
      if (init.arguments[0]?.value !== 'react-native') return;

      const uses = path.scope.getBinding(id.name).referencePaths.map(({ parentPath }) => parentPath);
      if (!uses.length || !uses.every((use) => use.isMemberExpression({ computed: false }))) return;
      const names = new Map();
      for (const use of uses) {
        const { name } = use.node.property;
        if (!names.has(name)) names.set(name, path.scope.generateUidIdentifier(name));
        use.replaceWith(names.get(name));
      }
      path.node.declarations[0].id = t.objectPattern(
        [...names].map(([name, local]) => t.objectProperty(t.identifier(name), local)),
      );
    },
  },
});
