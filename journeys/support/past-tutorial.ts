import type { BrowserContext } from '@playwright/test'

import { PERSISTED_STATE_VERSION } from '../../src/app/migrations.ts'

const record = JSON.stringify({
  onboardingTutorial: JSON.stringify({ onboardingTutorialHasBeenShown: true }),
  _persist: JSON.stringify({ version: PERSISTED_STATE_VERSION, rehydrated: true }),
})

/** Leaves in the browser what the app keeps of somebody who has seen the tutorial, sealed as the app does it. */
export async function seeTutorial(context: BrowserContext) {
  const page = await context.newPage()
  // Any page of the app's address will do, and this one is small.
  await page.goto('/sandbox/requests')
  await page.evaluate(async (text) => {
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ])
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const utf8 = new TextEncoder()
    const cipher = { name: 'AES-GCM', iv, additionalData: utf8.encode('root') }
    const data = await crypto.subtle.encrypt(cipher, key, utf8.encode(text))
    await new Promise<void>((resolve, reject) => {
      const request = indexedDB.open('app', 1)
      request.onupgradeneeded = () => request.result.createObjectStore('entries')
      request.onerror = () => reject(request.error ?? new Error('The storage refused'))
      request.onsuccess = () => {
        const change = request.result.transaction('entries', 'readwrite')
        change.objectStore('entries').put(key, '#key')
        change.objectStore('entries').put({ iv, data }, 'root')
        change.oncomplete = () => {
          request.result.close()
          resolve()
        }
      }
    })
  }, record)
  await page.close()
}
