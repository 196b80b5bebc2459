// Photographs every component of the gallery on a phone's and a tablet's width, and fails when one breaks.
//   node scripts/gallery-photos.mjs [button icon ...] [--out=build/gallery] [--text=200] [--dev=http://localhost:8081]
// --text enlarges the texts, in per cent. Without --dev it starts a development server of its own.
import { spawn } from 'node:child_process'
import { mkdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { chromium } from '@playwright/test'

import { findChromium } from './lib/chromium.mts'
import { openPort } from './lib/ports.mts'

const args = process.argv.slice(2)
const option = (name) => args.find((arg) => arg.startsWith(`--${name}=`))?.slice(name.length + 3)
const asked = args.filter((arg) => !arg.startsWith('--'))
const out = option('out') ?? 'build/gallery'
const textSize = `${Number(option('text') ?? 100)}%`
const names = [...readFileSync('mobile/src/examples.ts', 'utf8').matchAll(/components\/.*\/(.*)\.examples'/g)]
  .map(([, name]) => name)
  .filter((name) => !asked.length || asked.includes(name))

async function startServer() {
  const port = await openPort(8081)
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' }
  const command = ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(port)]
  const child = spawn(process.execPath, command, { env, stdio: 'ignore', detached: true })
  process.on('exit', () => process.kill(-child.pid))
  const address = `http://localhost:${port}`
  while (child.exitCode === null) {
    if (await fetch(address).then(Boolean, () => false)) return address
    await sleep(200)
  }
  throw new Error('The development server could not start.')
}

const server = option('dev') ?? (await startServer())
const browser = await chromium.launch({ executablePath: await findChromium() })
mkdirSync(out, { recursive: true })
let broken = 0

/** The gallery's own bundle takes the place of the app's, so that a broken screen can't hide the components. */
const start = await (await fetch(`${server}/gallery`)).text()
const [, script = ''] = /<script src="([^"]+)"/.exec(start) ?? []
const response = await fetch(
  server + script.replace('index.ts', 'src/app/gallery/index').replaceAll('&amp;', '&'),
)
const bundle = await response.text()
if (!response.ok) throw new Error(`The gallery could not be bundled.\n${bundle.slice(0, 2000)}`)

/** What each page is still loading. Its own idle state comes only once, before the first component is drawn. */
const loading = new WeakMap()

function countRequests(page) {
  const requests = new Set()
  loading.set(page, requests)
  page.on('request', (request) => requests.add(request))
  for (const end of ['requestfinished', 'requestfailed']) page.on(end, (request) => requests.delete(request))
}

async function settled(page) {
  const latest = Date.now() + 10_000
  let quiet = 0
  while (quiet < 3 && Date.now() < latest) {
    await sleep(100)
    quiet = loading.get(page).size ? 0 : quiet + 1
  }
}

async function open(width) {
  const page = await browser.newPage({
    viewport: { width, height: 844 },
    reducedMotion: 'reduce',
    locale: 'en-GB',
    hasTouch: width < 500,
  })
  page.setDefaultTimeout(120_000)
  countRequests(page)
  // Without its socket the server can't reload the page in the middle of a picture.
  await page.routeWebSocket('**/*', () => undefined)
  await page.route('**/index.ts.bundle?*', (route) =>
    route.fulfill({ contentType: 'application/javascript', body: bundle }),
  )
  await page.goto(`${server}/gallery#none`)
  await page.addStyleTag({ content: `html { font-size: ${textSize} }` })
  return page
}

async function photograph(page, name, width) {
  const errors = []
  const onPageError = (error) => errors.push(String(error))
  const onConsole = (message) => message.type() === 'error' && errors.push(message.text())
  page.on('pageerror', onPageError).on('console', onConsole)
  try {
    await page.setViewportSize({ width, height: 844 })
    await page.evaluate((hash) => (location.hash = hash), name)
    const section = page.locator(`#${name}`)
    await section.waitFor()
    // Icons and pictures that load late are part of the picture.
    await settled(page)
    const height = await section.evaluate((element) => Math.ceil(element.scrollHeight) + 64)
    await page.setViewportSize({ width, height: Math.min(Math.max(height, 200), 12_000) })
    await page.evaluate(() => document.fonts.ready.then(() => undefined))
    errors.push(...(await page.getByTestId('gallery-error').allTextContents()))
    await page.screenshot({ path: join(out, `${name}-${width}.png`) })
  } catch (error) {
    errors.push(String(error))
  }
  page.off('pageerror', onPageError).off('console', onConsole)
  if (errors.length) {
    broken += 1
    process.stderr.write(`${name} at ${width}:\n  ${[...new Set(errors)].join('\n  ').slice(0, 1500)}\n`)
  }
}

await Promise.all(
  [390, 768].map(async (width) => {
    const page = await open(width)
    for (const name of names) await photograph(page, name, width)
  }),
)
await browser.close()
process.stdout.write(`${names.length} components photographed in ${out}, ${broken} pictures with errors\n`)
process.exit(broken ? 1 : 0)
