import type { BrandColours } from '../pictures/packs.mts'

export type Brand = {
  name: string
  colours: BrandColours
  /** Told under "About the brand". */
  story: string
}

const brand = <Name extends string>(name: Name, main: string, accent: string, story: string) => ({
  name,
  colours: { main, accent },
  story,
})

export const brands = [
  brand(
    'Acorn & Antler',
    '#2F4A36',
    '#F2C14E',
    'Woodland recipes and natural chews from a family kitchen on the edge of the New Forest. Nothing goes in that we couldn’t explain to the dog.',
  ),
  brand(
    'Barkwell',
    '#9A4A12',
    '#FFC98B',
    'Honest everyday food since 1987, cooked in Lancashire and priced so that a big dog can have a second helping.',
  ),
  brand(
    'Bramble & Boots',
    '#5B2146',
    '#E79CC4',
    'Walking gear made by people who walk in all weathers, tested by a very muddy spaniel called Boots.',
  ),
  brand(
    'Brightwhisker',
    '#B01E57',
    '#FFC2D6',
    'Complete meals for bright-eyed cats, with the taurine they need and the gravy they insist on.',
  ),
  brand(
    'Burrow & Hay',
    '#5F6B1B',
    '#E8D98A',
    'Hay from our own Shropshire meadows, cut late, dried slowly and packed loose so that it still smells of summer.',
  ),
  brand(
    'Cloverpaw',
    '#1E7A37',
    '#BFE8A5',
    'Gentle recipes for sensitive tummies, developed with vets and made without wheat, dairy or soya.',
  ),
  brand(
    'Copperbowl',
    '#7A3B1D',
    '#FFC57F',
    'Slow-cooked dinners in small batches. Each bowl lists its ingredients on the front, because that is where you look first.',
  ),
  brand(
    'Fernhollow',
    '#1F4D47',
    '#BFE8D4',
    'Award-winning food from the Yorkshire Dales with at least half fresh British meat, and a nose for a good walk.',
  ),
  brand(
    'Finley & Finch',
    '#7A5B00',
    '#F9DE7B',
    'Seeds, suet and homes for garden birds. One penny in every pound goes to hedgerow planting.',
  ),
  brand(
    'Goldentail',
    '#3A2E10',
    '#F4C430',
    'Premium nutrition for every breed and age: each kibble is shaped for the jaw that will crunch it.',
  ),
  brand(
    'Harbour & Hound',
    '#123A5C',
    '#F5B84C',
    'Fish-first dog food from the Cornish coast, rich in omega 3 for a coat that shines like a wet slipway.',
  ),
  brand(
    'Hazelmoor',
    '#6E4522',
    '#E9C79B',
    'Handmade beds and blankets from a small mill in the Scottish Borders, filled with recycled bottles.',
  ),
  brand(
    'Kibblesmith',
    '#2A2A2A',
    '#FF8A3D',
    'High-protein food for dogs with a job to do, or those who just behave as if they had one.',
  ),
  brand(
    'Larkfield',
    '#12668F',
    '#BFE3F2',
    'Bird care from the aviary to the kitchen cage, blended by breeders for more than forty years.',
  ),
  brand(
    'Little Paddle',
    '#0E6F6B',
    '#FFD89C',
    'Everything an aquarium needs to look after itself a little better, explained in plain English.',
  ),
  brand(
    'Meadowmew',
    '#6A3A9C',
    '#E2C9F7',
    'Grain-free dinners for cats who read the menu twice. Landed, farmed and cooked in Britain.',
  ),
  brand(
    'Nettle & Oat',
    '#55701A',
    '#DDE7A9',
    'Plant-powered treats, baked in Somerset and just as popular with the people who open the bag.',
  ),
  brand(
    'Oakridge',
    '#4A3323',
    '#EBCB9B',
    'Working-dog value: straightforward food in big sacks, with the vitamins a long day on the hill calls for.',
  ),
  brand(
    'Perchwood',
    '#23744A',
    '#F2CE7E',
    'Scratchers, perches and hideaways made of real wood, and strong enough for the largest cat in the street.',
  ),
  brand(
    'Pipkin & Paws',
    '#B2401B',
    '#FFD1B0',
    'Toys with a reason: every one is made to chew, chase, think or cuddle, and says on the tag which.',
  ),
  brand(
    'Quillery',
    '#3E44A8',
    '#C6CAF5',
    'Homes and habitats for the smallest pets, with room to dig, climb and disappear.',
  ),
  brand(
    'Saltmarsh',
    '#21505A',
    '#FFE08A',
    'Ocean-caught recipes for cats, sealed fresh in the port where the boats come in.',
  ),
  brand(
    'Thistledown',
    '#8D3184',
    '#F3C8EC',
    'Shampoos, brushes and gentle care, made with Scottish thistle oil and no parabens.',
  ),
  brand(
    'Tumbledown',
    '#5E5246',
    '#E3CDA9',
    'Clumping, non-clumping and wood-based litters that keep the peace between cats and carpets.',
  ),
  brand(
    'Wildbourne',
    '#1D2B22',
    '#9BD770',
    'Raw-inspired food with up to 80% meat and fish, for the small wolf on the sofa.',
  ),
  brand(
    'Wag-a-Long',
    '#C2402F',
    '#FFE1A6',
    'Bright, sturdy basics for every day, at prices that don’t bite.',
  ),
  brand(
    'Sunstone',
    '#A8541B',
    '#FFD36B',
    'Heat, light and food for reptiles, matched to the sun they come from.',
  ),
  brand(
    'Veltano',
    '#005F73',
    '#94E0D4',
    'Treatments chosen by the vets of our own practices, with the advice that belongs to them.',
  ),
  brand(
    'Tovenwick',
    '#00871E',
    '#C3EB32',
    'Our own range: made with our nutritionists, tried by the pets of our colleagues, and always good value.',
  ),
] satisfies Brand[]

export type BrandName = (typeof brands)[number]['name']

const byName = new Map<string, Brand>(brands.map((entry) => [entry.name, entry]))

export const findBrand = (name: string): Brand | undefined => byName.get(name)
