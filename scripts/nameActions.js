// Babel plug-in that names each action after its export, for the log lines:
// `export const GET_X_ACTION = readList('X')` is followed by a statement that sets the function's name.
module.exports = ({ types: t }) => ({
  visitor: {
    ExportNamedDeclaration(path, { filename = '' }) {
      const [declaration] = path.node.declaration?.declarations ?? [];
      if (!/[\\/]src[\\/]actions[\\/]/.test(filename) || !t.isCallExpression(declaration?.init)) return;
      const { name } = declaration.id;
      if (!/^[A-Z_0-9]+$/.test(name ?? '')) return;
      const object = t.memberExpression(t.identifier('Object'), t.identifier('defineProperty'));
      const value = t.objectExpression([t.objectProperty(t.identifier('value'), t.stringLiteral(name))]);
      path.insertAfter(
        t.expressionStatement(t.callExpression(object, [t.identifier(name), t.stringLiteral('name'), value])),
      );
    },
  },
});
