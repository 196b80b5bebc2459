/** Tests run in a sandbox of Node's that has no `import()`: there it becomes a `require`. */
const importAsRequire = ({ template }) => {
  const required = template.expression('Promise.resolve().then(() => require(PATH))')
  const replace = (path, source) => path.replaceWith(required({ PATH: source }))
  return {
    visitor: {
      CallExpression: (path) => path.node.callee.type === 'Import' && replace(path, path.node.arguments[0]),
      ImportExpression: (path) => replace(path, path.node.source),
    },
  }
}

module.exports = (api) => {
  api.cache(true)
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [importAsRequire] } } }
}
