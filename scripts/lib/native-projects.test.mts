import assert from 'node:assert/strict'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { delimiter, join, resolve } from 'node:path'
import { after, before, test } from 'node:test'

import { start } from './processes.mts'
import { quietExpo } from './web-build.mts'

const copy = mkdtempSync(join(tmpdir(), 'tovenwick-native-'))
after(() => rmSync(copy, { recursive: true }))

let manifest = ''
let plist = ''

before(async () => {
  for (const path of ['package.json', 'app.json', 'app.config.js', 'src/assets'])
    cpSync(path, join(copy, path), { recursive: true })
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'))
  const PATH = `${resolve('node_modules/.bin')}${delimiter}${process.env.PATH ?? ''}`
  const settings = {
    APP_ID: 'com.tovenwick.release',
    APP_BUILD: '27',
    EXPO_PUBLIC_GOOGLE_MAPS_KEY: 'map-key',
  }
  const env = { ...quietExpo, ...settings, PATH }
  let log = ''
  const options = { env, cwd: copy, onText: (text: string) => (log += text) }
  assert.equal(await start(['expo', 'prebuild', '--no-install'], options).ended, 0, log)
  manifest = readFileSync(join(copy, 'android/app/src/main/AndroidManifest.xml'), 'utf8')
  plist = readFileSync(join(copy, 'ios/Tovenwick/Info.plist'), 'utf8')
})

const all = (text: string, pattern: RegExp) => Array.from(text.matchAll(pattern), ([, found]) => found)

test('Android opens the app by its links, and by the ways back from the sign-in page', () => {
  assert.deepEqual(all(manifest, /<data (android:scheme="(?!https).*?)\/>/g), [
    'android:scheme="vorne"',
    'android:scheme="msauth" android:host="com.tovenwick.release"',
    'android:scheme="msauth" android:host="com.tovenwick.vip"',
  ])
})

test('Android gets the permissions that the app uses, and no others', () => {
  const wanted = all(manifest, /<uses-permission android:name="([\w.]+)"(?![^>]*"remove")/g)
  assert.deepEqual(
    wanted.map((name = '') => name.replace('android.permission.', '')),
    [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'INTERNET',
      'READ_EXTERNAL_STORAGE',
      'VIBRATE',
      'WRITE_EXTERNAL_STORAGE',
    ],
  )
  // Packages bring these, which have to be taken out again.
  for (const name of ['permission.RECORD_AUDIO', 'permission.SYSTEM_ALERT_WINDOW', 'permission.AD_ID'])
    assert.match(manifest, new RegExp(`${name}" tools:node="remove"`))
})

test('Android backs up no storage whose key stays behind, and has the key for its maps', () => {
  assert.match(manifest, /fullBackupContent="@xml\/secure_store_backup_rules"/)
  assert.match(manifest, /dataExtractionRules="@xml\/secure_store_data_extraction_rules"/)
  assert.match(manifest, /geo\.API_KEY" android:value="map-key"/)
})

test('a build has the number that it was given', () => {
  assert.match(readFileSync(join(copy, 'android/app/build.gradle'), 'utf8'), /versionCode 27\b/)
  assert.match(plist, /<key>CFBundleVersion<\/key>\s*<string>27</)
})

test('iOS knows the links, the wallet, and why the app asks for what it asks', () => {
  assert.match(plist, /<key>CFBundleURLSchemes<\/key>\s*<array>\s*<string>vorne</)
  assert.match(plist, /<key>LSApplicationQueriesSchemes<\/key>\s*<array>\s*<string>shoebox</)
  assert.deepEqual(all(plist, /<key>NS(\w+)UsageDescription</g), [
    'Camera',
    'LocationWhenInUse',
    // A web page's field for files offers videos by itself, and iOS ends an app that has no text for their sound.
    'Microphone',
    'PhotoLibrary',
    'UserTracking',
  ])
})
