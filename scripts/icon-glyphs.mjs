// Writes the one-colour icons, each one path in a box of 256: mobile/src/components/icon/parts/glyphs.ts with
// those of the first screens, and late-glyphs.ts with the rest, which loads when one of them is first shown.
// `name file` takes the regular line drawing, `file:fill` the solid one and `file:bold` the heavy line.
import { readFileSync, writeFileSync } from 'node:fs'

const first = `
AccountOutline user | ArrowLeftOutline arrow-left | ArrowRightFill arrow-right:bold
ArrowRightOutline arrow-right | BasketOutline basket | ChevronDownOutline caret-down
ChevronLeftFill caret-left:bold | ChevronLeftOutline caret-left | ChevronRightOutline caret-right
ChevronUpOutline caret-up | CrossCircleFill x-circle:fill | CrossFill x:bold | CrossOutline x
DeliveryOutline truck | GiftTagFill tag:fill | HomeOutline house | InfoOutline info
LocationPinOutline map-pin | MenuFill list:bold | MinusOutline minus | PlusOutline plus
ScanOutline barcode | SearchOutline magnifying-glass | ShopOutline shopping-bag | StarFill star:fill
SupportOutline headset | TickCircleFill check-circle:fill | TickFill check:bold | TickOutline check
TidewellFill arrows-clockwise:bold | WarningFill warning-circle:fill | Browse list-magnifying-glass
Calendar calendar-dots | MyAccount user-circle | MyPets paw-print | Support chat-circle-dots
HalfStar star-half:fill | StarOutline star
`
const late = `
AccountFill user:fill | ArrowDownFill arrow-down:bold | ArrowDownOutline arrow-down
ArrowUpOutline arrow-up | ArticleOutline article | CallOutline phone | CardOutline credit-card
CatOutline cat | ChevronDownFill caret-down:bold | ClickCollectOutline bag | ClockFill clock:fill
ClockOutline clock | DeleteFill trash:fill | DeleteOutline trash | DeliveryFill truck:fill | DogOutline dog
EditOutline pencil-simple | FilterOutline sliders-horizontal | HealthPlanOutline heartbeat
InfoFill info:fill | InsectOutline bug | InsuranceOutline shield-check
LocationArrowOutline navigation-arrow | LocationMarkerPinFill map-pin:fill | LocationPinFill map-pin:fill
LockOutline lock | OrderSuccessFill package:fill | OrderSuccessOutline package
PasswordHideOutline eye-slash | PasswordShowOutline eye | PauseOutline pause | PlayOutline play | PlusCircleFill plus-circle:fill
PoundSignOutline currency-gbp | ShareOutline share-network | StoreOutline storefront
TickCircleOutline check-circle | TidewellOutline arrows-clockwise | UnavailableFill prohibit:bold
WarningOutline warning-circle | Camera camera | ClipBoard clipboard-text | SignOut sign-out
Tidewell arrows-clockwise | PreferredCharity hand-heart
`

const source = (name, style = 'regular') =>
  `node_modules/@phosphor-icons/core/assets/${style}/${name}${style === 'regular' ? '' : `-${style}`}.svg`

// A tenth of a unit is far below a pixel at every size in use.
const shorten = (path) =>
  path.replace(/\d*\.\d{2,}/g, (number) => String(Number(Number(number).toFixed(1))).replace(/^0\./, '.'))

const entriesOf = (list) =>
  list
    .split(/[|\n]/)
    .map((entry) => entry.trim().split(' '))
    .filter(([name]) => name)

function write(file, variable, list, more = '') {
  const lines = entriesOf(list).map(([name, drawing]) => {
    const [, path] = / d="([^"]+)"/.exec(readFileSync(source(...drawing.split(':')), 'utf8'))
    return `  ${name}: '${shorten(path)}',\n`
  })
  writeFileSync(
    `mobile/src/components/icon/parts/${file}.ts`,
    `// Made by scripts/icon-glyphs.mjs. One path each, in a box of 256.
// prettier-ignore
export const ${variable} = {\n${lines.join('')}}\n${more}`,
  )
}

const lateNames = entriesOf(late).map(([name]) => `'${name}'`)
write('late-glyphs', 'lateGlyphs', late)
write(
  'glyphs',
  'glyphs',
  first,
  `\n// prettier-ignore\nexport const lateGlyphNames = [${lateNames.join(', ')}] as const\n`,
)
