import assert from 'node:assert/strict'
import { test } from 'node:test'

import { checkAddresses } from './release-address.js'

const release = ['expo', 'export:embed', '--platform', 'android', '--dev', 'false']
const secure = { EXPO_PUBLIC_SERVER: 'https://api.example' }

test('a release for phones is built only for addresses with https', () => {
  checkAddresses(release, secure)
  assert.throws(() => checkAddresses(release, {}), /set EXPO_PUBLIC_SERVER/)
  const insecure = { ...secure, EXPO_PUBLIC_CDN_BASE_URL: 'http://cdn.example' }
  assert.throws(() => checkAddresses(release, insecure), /EXPO_PUBLIC_CDN_BASE_URL is "http:/)
  checkAddresses(release.with(-1, 'true'), insecure)
  checkAddresses(release.with(3, 'web'), insecure)
})
