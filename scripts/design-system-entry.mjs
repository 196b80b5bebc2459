// Writes mobile/src/examples.ts, what the gallery draws, and mobile/src/components/index.ts: every component
// folder's public names, each from the file that defines it. A folder's files are public unless they sit in
// `hooks/` or `parts/`, or are tests, examples or one platform's twin. A hook in `hooks/` that others may use
// is listed here. With --check it writes nothing and fails where a list is old.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { format, resolveConfig } from 'prettier'

const root = 'mobile/src/components'
const publicHooks = [
  'carousel/hooks/use-carousel-index',
  'modal/hooks/use-modal',
  'toast/hooks/use-toast',
  'expandable/hooks/use-expandable-context',
]

const folders = readdirSync(root, { withFileTypes: true }).filter((entry) => entry.isDirectory())
const files = folders.flatMap(({ name }) =>
  readdirSync(join(root, name))
    .filter((file) => /^[\w-]+\.tsx?$/.test(file))
    .map((file) => `${name}/${file}`),
)
for (const hook of publicHooks) {
  const file = ['.ts', '.tsx'].map((end) => hook + end).find((path) => existsSync(join(root, path)))
  if (file) files.push(file)
}

const owners = new Map()
const lines = files.sort().flatMap((file) => {
  const text = readFileSync(join(root, file), 'utf8')
  const from = `./${file.replace(/\.tsx?$/, '')}`
  const listed = [...text.matchAll(/^export (type )?\{([^}]*)\}(?! from)/gm)].flatMap(([, type, list]) =>
    list
      .split(',')
      .map((name) => name.trim())
      .filter(Boolean)
      .map((name) => [
        name.replace(/^type /, '').replace(/.* as /, ''),
        Boolean(type) || name.startsWith('type '),
      ]),
  )
  const declared = [
    ...text.matchAll(/^export (?:async )?(function|const|class|enum|type|interface) (\w+)/gm),
  ].map(([, kind, name]) => [name, kind === 'type' || kind === 'interface'])
  const names = [...new Map([...declared, ...listed])].filter(([name]) => {
    const owner = owners.get(name)
    if (owner)
      process.stderr.write(`${name} is exported by ${owner} and by ${from}: only the first is public\n`)
    else owners.set(name, from)
    return !owner
  })
  const values = names.filter(([, isType]) => !isType).map(([name]) => name)
  const types = names.filter(([, isType]) => isType).map(([name]) => name)
  return [
    ...(values.length ? [`export { ${values.join(', ')} } from '${from}'`] : []),
    ...(types.length ? [`export type { ${types.join(', ')} } from '${from}'`] : []),
  ]
})
async function write(path, text) {
  const style = await resolveConfig(path)
  const head = '// Made by scripts/design-system-entry.mjs. Run it after adding a component.\n'
  const made = await format(head + text, { ...style, parser: 'typescript' })
  if (!process.argv.includes('--check')) writeFileSync(path, made)
  else if (readFileSync(path, 'utf8') !== made) {
    process.stderr.write(`${path} is old: run "node scripts/design-system-entry.mjs"\n`)
    process.exitCode = 1
  }
}

await write(`${root}/index.ts`, lines.join('\n'))

const examples = folders
  .flatMap(({ name }) => readdirSync(join(root, name)).map((file) => `${name}/${file}`))
  .filter((file) => file.endsWith('.examples.tsx'))
  .sort()
const imports = examples.map(
  (file, index) => `import e${index} from './components/${file.replace('.tsx', '')}'`,
)
const entries = examples.map(
  (file, index) => `'${file.split('/')[1].replace('.examples.tsx', '')}': e${index}`,
)
await write(
  'mobile/src/examples.ts',
  `import type { ReactElement } from 'react'
${imports.join('\n')}

export type Example = { name: string; element: ReactElement }

/** Every component in its states, for the gallery. */
export const examples: Record<string, Example[]> = { ${entries.join(', ')} }`,
)
