const { createHash } = require('node:crypto')
const { readFileSync } = require('node:fs')
const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const { resolveName } = require('./scripts/bundle/named-imports')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('wasm')
// What was compiled before a change to the plugin is of no use after it.
config.cacheVersion = createHash('sha256')
  .update(readFileSync(join(__dirname, 'scripts/bundle/named-imports.js')))
  .digest('hex')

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
