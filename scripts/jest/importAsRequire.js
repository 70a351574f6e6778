/** Jest runs scripts, and `import()` works in modules only. */
module.exports = ({ template }) => {
  // require() runs inside then(), so a module that throws rejects the promise, as with import(). A
  // CommonJS module becomes its own default.
  const loaded = template.expression(`
    Promise.resolve().then(() => {
      const loaded = require(SOURCE);
      return loaded.__esModule ? loaded : { ...loaded, default: loaded };
    })
  `);
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: args } = path.node;
        if (callee.type === 'Import') path.replaceWith(loaded({ SOURCE: args[0] }));
      },
    },
  };
};
