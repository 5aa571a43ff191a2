/** A Babel plugin for Jest, which can't run the `import()` by which the app loads its screens. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return;
      const [file] = call.node.arguments;
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`);
    },
  },
});
