/** Jest cannot run `import()`. This makes it a `require` that answers later, which is what it is on a phone. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const [name] = path.node.arguments;
      if (path.node.callee.type !== 'Import') return;
      // As Babel reads a static import: what is no ES module is its own default export.
      const asModule = path.hub.addHelper('interopRequireWildcard');
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => ${asModule}(require(${name})))`);
    },
  },
});
