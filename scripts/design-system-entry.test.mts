import assert from 'node:assert/strict'
import { spawnSync } from 'node:child_process'
import { test } from 'node:test'

test('the lists of the design system name what is there', () => {
  const { status, stderr } = spawnSync(process.execPath, ['scripts/design-system-entry.mjs', '--check'])
  assert.equal(status, 0, String(stderr))
})
