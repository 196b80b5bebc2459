import assert from 'node:assert/strict'
import { test } from 'node:test'

import { checkAddresses } from './release-address.js'

const release = ['expo', 'export:embed', '--platform', 'android', '--dev', 'false']
const server = { EXPO_PUBLIC_SERVER: 'https://api.example' }
const secure = { ...server, EXPO_PUBLIC_PLAY_STORE_URL: 'https://store.example/app' }

test('a release for phones is built only with a server and a store, and for addresses with https', () => {
  checkAddresses(release, secure)
  assert.throws(() => checkAddresses(release, {}), /set EXPO_PUBLIC_SERVER/)
  assert.throws(() => checkAddresses(release, server), /set EXPO_PUBLIC_PLAY_STORE_URL/)
  assert.throws(() => checkAddresses(release.with(3, 'ios'), secure), /set EXPO_PUBLIC_APP_STORE_URL/)
  const insecure = { ...secure, EXPO_PUBLIC_CDN_BASE_URL: 'http://cdn.example' }
  assert.throws(() => checkAddresses(release, insecure), /EXPO_PUBLIC_CDN_BASE_URL is "http:/)
  checkAddresses(release.with(-1, 'true'), insecure)
  checkAddresses(release.with(3, 'web'), insecure)
})
