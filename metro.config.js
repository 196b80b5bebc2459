const { createHash } = require('node:crypto')
const { readFileSync } = require('node:fs')
const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const { resolveName } = require('./scripts/bundle/named-imports')
const { checkAddresses } = require('./scripts/bundle/release-address')

checkAddresses(process.argv, process.env)

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('wasm')
// What was compiled before a change to the plugin is of no use after it.
config.cacheVersion = createHash('sha256')
  .update(readFileSync(join(__dirname, 'scripts/bundle/named-imports.js')))
  .digest('hex')

const toolkit = join(__dirname, 'node_modules', '@reduxjs', 'toolkit', 'package.json')

config.resolver.resolveRequest = (context, request, platform) => {
  const named = resolveName(request)
  if (named)
    return context.resolveRequest({ ...context, originModulePath: named.from }, named.request, platform)
  // Asked from here, a path within a package may lead to another build of it than the packages themselves use,
  // and both would be loaded.
  if (request.startsWith('@reduxjs/toolkit/')) {
    return context.resolveRequest({ ...context, originModulePath: toolkit }, request, platform)
  }
  // Its makers' bundle holds what is used of their other packages; its modules bring all of them along.
  if (request === '@microsoft/applicationinsights-web-basic')
    return context.resolveRequest({ ...context, mainFields: ['main'] }, request, platform)
  // The browser's Animated brings lists along for Animated.FlatList and SectionList, which nothing here uses.
  if (platform === 'web' && /^[.]\/components\/Animated(Flat|Section)List$/.test(request))
    return { type: 'empty' }
  return context.resolveRequest(context, request, platform)
}

module.exports = config
