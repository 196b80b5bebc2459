// A name taken from the design system brings the file that defines it, not the whole system.
//
// The Babel plugin turns  import { Button, View } from '@/components/design-system'
// into one import a name, from  '@/components/design-system#Button'  and so on. Where that is, the bundler asks
// `resolveName` at each build: a moved component needs no file to be compiled anew.
const { existsSync, readFileSync } = require('node:fs')
const { dirname, join, resolve } = require('node:path')

const root = resolve(__dirname, '../..')
const entries = {
  '@/components/design-system': join(root, 'src/components/design-system.ts'),
  pellory: join(root, 'mobile/src/index.ts'),
}

/** Files beside the first entry ask for it by a relative path. */
const entryOf = (request) =>
  /^[.][./]*[/]design-system$/.test(request) ? '@/components/design-system' : request

function importByName({ types: t }) {
  return {
    name: 'import-by-name',
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node
        const entry = entryOf(source.value)
        if (!(entry in entries) || importKind === 'type') return
        if (!specifiers.length || !specifiers.every((specifier) => t.isImportSpecifier(specifier))) return
        const nameOf = ({ imported }) => imported.name ?? imported.value
        path.replaceWithMultiple(
          specifiers
            .filter((specifier) => specifier.importKind !== 'type')
            .map((specifier) =>
              t.importDeclaration([specifier], t.stringLiteral(`${entry}#${nameOf(specifier)}`)),
            ),
        )
      },
    },
  }
}

const fileOf = (from, request) => {
  const path = request in entries ? entries[request] : join(dirname(from), request)
  return [path, `${path}.ts`, `${path}.tsx`, `${path}/index.ts`].find(
    (file) => /\.tsx?$/.test(file) && existsSync(file),
  )
}

/** The names that an entry hands on, each with where it comes from; the names listed by hand win. */
function exportsOf(file, found = new Map()) {
  const text = readFileSync(file, 'utf8')
  for (const [, list, request] of text.matchAll(/^export \{([^}]*)\} from '([^']+)'/gm)) {
    for (const entry of list.split(',').map((name) => name.trim())) {
      // A name changed on its way stays with the entry, which knows both.
      const name = entry.split(' as ').at(-1)
      if (name && !entry.startsWith('type ') && !found.has(name)) {
        found.set(name, entry === name ? { from: file, request } : { from: file })
      }
    }
  }
  for (const [, name] of text.matchAll(/^export (?:async )?(?:function|const|class) (\w+)/gm)) {
    if (!found.has(name)) found.set(name, { from: file })
  }
  for (const [, request] of text.matchAll(/^export \* from '([^']+)'/gm))
    exportsOf(fileOf(file, request), found)
  return found
}

const known = {}

/** What to ask for instead of `<entry>#<name>`, and from which file; nothing for an ordinary request. */
function resolveName(wanted) {
  const [entry, name] = wanted.split('#')
  if (!name || !(entry in entries)) return undefined
  if (!known[entry]?.has(name)) known[entry] = exportsOf(entries[entry])
  const found = known[entry].get(name)
  if (!found) throw new Error(`${entry} has no "${name}"`)
  return { from: found.from, request: found.request ?? found.from }
}

module.exports = { importByName, resolveName }
