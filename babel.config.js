const { importByName } = require('./scripts/bundle/named-imports')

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

/** Its warning about `.value` in a style means animated values, but colour tokens have one too. */
const worklets = () => ({
  plugins: [['react-native-worklets/plugin', { disableInlineStylesWarning: true }]],
})

module.exports = (api) => ({
  // Presets run from last to first.
  presets: [worklets, ['babel-preset-expo', { worklets: false, reanimated: false }]],
  plugins: [api.env('test') ? importAsRequire : importByName],
})
