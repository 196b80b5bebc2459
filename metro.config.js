const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const { resolveName } = require('./scripts/bundle/named-imports')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('wasm')

const aPackage = join(__dirname, 'node_modules', 'react', 'index.js')

config.resolver.resolveRequest = (context, request, platform) => {
  const named = resolveName(request)
  if (named)
    return context.resolveRequest({ ...context, originModulePath: named.from }, named.request, platform)
  // Asked from here, a path within a package may lead to another build of it than the packages themselves use,
  // and both would be loaded.
  if (request.startsWith('@reduxjs/toolkit/')) {
    return context.resolveRequest({ ...context, originModulePath: aPackage }, request, platform)
  }
  return context.resolveRequest(context, request, platform)
}

module.exports = config
