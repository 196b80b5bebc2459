// Writes mobile/src/components/index.ts: every component folder's public names, each from the file that
// defines it. A folder's files are public unless they sit in `hooks/` or `parts/`, or are tests.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const root = 'mobile/src/components'
const lines = []
for (const folder of readdirSync(root, { withFileTypes: true }).filter((e) => e.isDirectory()).map((e) => e.name).sort()) {
  for (const file of readdirSync(join(root, folder)).sort()) {
    if (!/^[\w-]+\.tsx?$/.test(file)) continue
    const text = readFileSync(join(root, folder, file), 'utf8')
    const from = `./${folder}/${file.replace(/\.tsx?$/, '')}`
    const names = [...text.matchAll(/^export (?:async )?(?:function|const|class|enum) (\w+)/gm)].map((m) => m[1])
    const types = [...text.matchAll(/^export (?:type|interface) (\w+)/gm)].map((m) => m[1])
    if (names.length) lines.push(`export { ${names.join(', ')} } from '${from}'`)
    if (types.length) lines.push(`export type { ${types.join(', ')} } from '${from}'`)
  }
}
writeFileSync(`${root}/index.ts`, `// Made by scripts/design-system-entry.mjs. Run it after adding a component.\n${lines.join('\n')}\n`)
