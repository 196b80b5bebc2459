import { globSync, readFileSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { gzip } from 'node:zlib'

const pack = promisify(gzip)

/** The map's styles, the only ones in a file, must not hold back the first thing that is seen. The map puts them to use. */
const withLateStyles = (page: string) =>
  page
    .replaceAll(/<link rel="preload" href="[^"]+" as="style">\s*/g, '')
    .replaceAll(/<link rel="stylesheet" /g, `$&media="print" `)

/** The launch picture is the splash's, within the page: it is seen at once, before anything else can be asked for. */
const withLaunchPicture = (page: string, folder: string) => {
  const [picture] = globSync('assets/src/assets/images/splash-logo.*.png', { cwd: folder })
  if (!picture) return page
  const data = readFileSync(join(folder, picture), 'base64')
  return page.replace('<img id="launch"', `$& src="data:image/png;base64,${data}"`)
}

/** Makes the built page quick to arrive: files lie there compressed too, for whatever serves them. */
export async function finishWebBuild(folder: string) {
  const page = join(folder, 'index.html')
  await writeFile(page, withLaunchPicture(withLateStyles(await readFile(page, 'utf8')), folder))
  const files = globSync('**/*.{js,css,html,json,svg,wasm}', { cwd: folder })
  await Promise.all(
    files.map(async (file) => {
      const path = join(folder, file)
      await writeFile(`${path}.gz`, await pack(await readFile(path), { level: 9 }))
    }),
  )
}
