const { template } = require('@babel/core');

const required = template.expression(
  'Promise.resolve().then(() => { const it = require(NAME); return it?.__esModule ? it : { ...it, default: it }; })',
);

/** Jest can't follow `import('…')`, by which the app loads an area when it is first opened: a test requires it. */
module.exports = () => ({
  visitor: {
    CallExpression(path) {
      if (path.get('callee').isImport()) path.replaceWith(required({ NAME: path.node.arguments[0] }));
    },
  },
});
