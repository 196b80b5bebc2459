// Writes mobile/src/components/icon/parts/glyphs.ts: the one-colour icons, each one path in a box of 256.
// `name: file` takes the regular line drawing, `file:fill` the solid one and `file:bold` the heavy line.
import { readFileSync, writeFileSync } from 'node:fs'

const icons = `
AccountFill user:fill | AccountOutline user | ArrowDownFill arrow-down:bold | ArrowDownOutline arrow-down
ArrowLeftOutline arrow-left | ArrowRightFill arrow-right:bold | ArrowRightOutline arrow-right | ArrowUpOutline arrow-up
ArticleOutline article | BasketOutline basket | CallOutline phone | CardOutline credit-card | CatOutline cat
ChevronDownFill caret-down:bold | ChevronDownOutline caret-down | ChevronLeftFill caret-left:bold
ChevronLeftOutline caret-left | ChevronRightOutline caret-right | ChevronUpOutline caret-up
ClickCollectOutline bag | ClockFill clock:fill | ClockOutline clock | CrossCircleFill x-circle:fill
CrossFill x:bold | CrossOutline x | DeleteFill trash:fill | DeleteOutline trash | DeliveryFill truck:fill
DeliveryOutline truck | DogOutline dog | EditOutline pencil-simple | FilterOutline sliders-horizontal
GiftTagFill tag:fill | HealthPlanOutline heartbeat | HomeOutline house | InfoFill info:fill | InfoOutline info
InsectOutline bug | InsuranceOutline shield-check | LocationArrowOutline navigation-arrow
LocationMarkerPinFill map-pin:fill | LocationPinFill map-pin:fill | LocationPinOutline map-pin | LockOutline lock
MenuFill list:bold | MinusOutline minus | OrderSuccessFill package:fill | OrderSuccessOutline package
PasswordHideOutline eye-slash | PasswordShowOutline eye | PlayOutline play | PlusCircleFill plus-circle:fill
PlusOutline plus | PoundSignOutline currency-gbp | ScanOutline barcode | SearchOutline magnifying-glass
ShareOutline share-network | ShopOutline shopping-bag | StarFill star:fill | StarOutline star
StoreOutline storefront | SupportOutline headset | TickCircleFill check-circle:fill | TickCircleOutline check-circle
TickFill check:bold | TickOutline check | TidewellFill arrows-clockwise:bold | TidewellOutline arrows-clockwise
UnavailableFill prohibit:bold | WarningFill warning-circle:fill | WarningOutline warning-circle
Browse list-magnifying-glass | Calendar calendar-dots | Camera camera | ClipBoard clipboard-text
MyAccount user-circle | MyPets paw-print | SignOut sign-out | Support chat-circle-dots | Tidewell arrows-clockwise
HalfStar star-half:fill | PreferredCharity hand-heart
`

const source = (name, style = 'regular') =>
  `node_modules/@phosphor-icons/core/assets/${style}/${name}${style === 'regular' ? '' : `-${style}`}.svg`

const lines = icons
  .split(/[|\n]/)
  .map((entry) => entry.trim())
  .filter(Boolean)
  .map((entry) => {
    const [name, file] = entry.split(' ')
    const path = / d="([^"]+)"/.exec(readFileSync(source(...file.split(':')), 'utf8'))[1]
    // A tenth of a unit is far below a pixel at every size in use.
    return `  ${name}: '${path.replace(/\d*\.\d{2,}/g, (number) => String(Number(Number(number).toFixed(1))).replace(/^0\./, '.'))}',`
  })

writeFileSync(
  'mobile/src/components/icon/parts/glyphs.ts',
  `// Made by scripts/icon-glyphs.mjs. One path each, in a box of 256.\n// prettier-ignore\nexport const glyphs = {\n${lines.join('\n')}\n}\n`,
)
