import { letter } from '../pictures/lettering.mts'
import { bone, heart } from './scenes.mts'
import type { Scene } from './scenes.mts'

const green = '#00871E'
const deep = '#0B3B37'
const cream = '#F0E6DC'
const lime = '#C3EB32'
const violet = '#5537CD'
const red = '#C41F38'
const sky = '#CFEFF4'
const yellow = '#FFE48A'

const square = (scene: Omit<Scene, 'width' | 'height'>): Scene => ({ width: 400, height: 400, ...scene })
const tile = (scene: Omit<Scene, 'width' | 'height'>): Scene => ({ width: 654, height: 360, ...scene })
const avatar = (animal: NonNullable<Scene['animals']>[number][0], colour: string, coat = 0): Scene =>
  square({ colour, animals: [[animal, 200, 205, 290, coat]] })

const offer = (
  first: string,
  second: string,
  colour: string,
  animal: NonNullable<Scene['animals']>[number][0],
  coat = 0,
) =>
  tile({
    colour,
    animals: [[animal, 480, 190, 260, coat]],
    words: [
      { text: first, x: 40, y: 170, size: 68 },
      { text: second, x: 40, y: 230, size: 34 },
    ],
  })

const clubCard = `<rect width="400" height="252" rx="22" fill="#002828"/><circle cx="330" cy="150" r="130" fill="${green}"/><circle cx="330" cy="150" r="92" fill="${lime}"/>
${letter('Tovenwick', { x: 28, y: 66, size: 40, fill: '#FFFFFF', anchor: 'start', face: 'bold' })}${letter('Club', { x: 28, y: 106, size: 34, fill: lime, anchor: 'start', face: 'bold' })}
<rect x="28" y="196" width="150" height="10" rx="5" fill="#FFFFFF" opacity=".5"/><rect x="28" y="216" width="96" height="10" rx="5" fill="#FFFFFF" opacity=".3"/>`

const outlineLogo = letter('Tovenwick', { x: 200, y: 110, size: 76, fill: '#FFFFFF', face: 'bold', maxWidth: 380 })

/** Pictures of the content network, by their name under "images/". */
export const pictures: Record<string, Scene> = {
  'tovenwick-club-card.svg': { width: 400, height: 252, extra: clubCard, animals: [['dog', 318, 156, 150]] },
  'tovenwick-club-logo.png': { width: 400, height: 252, extra: clubCard, animals: [['dog', 318, 156, 150]] },
  'tovenwick-logo-outline.png': { width: 400, height: 160, extra: outlineLogo },

  'dog-avatar.png': avatar('dog', '#FFFADB'),
  'cat-avatar.png': avatar('cat', '#E6FDFF'),
  'small-animal-avatar.png': avatar('rabbit', '#F5E6FF'),
  'bird-avatar.png': avatar('budgie', '#FFE7E6'),
  'fish-avatar.png': avatar('fish', '#E6FDFF'),
  'reptile-avatar.png': avatar('gecko', '#F0FFF0'),
  'wildlife-avatar.png': avatar('robin', '#F0E6DC'),

  'dog-green.png': square({ colour: green, animals: [['dog', 200, 215, 300, 1]] }),
  'error.png': square({ animals: [['cat', 200, 190, 300, 1]], extra: bone(200, 370, 90, 8, cream) }),
  'empty-basket.png': square({
    animals: [['dog', 200, 165, 230, 1]],
    extra: '',
  }),
  'no-vouchers-illustration.png': square({ animals: [['hamster', 200, 200, 280]], extra: heart(330, 80, 60) }),
  'pets-illustration-vip-club.png': {
    width: 600,
    height: 300,
    animals: [
      ['rabbit', 110, 190, 190, 1],
      ['dog', 300, 160, 270],
      ['cat', 490, 190, 210],
    ],
  },
  'gifthand.png': square({ extra: heart(200, 210, 260, red) }),
  'label.png': square({ extra: bone(200, 200, 260, -18, lime) }),
  'onboarding-tutorial-image.png': square({ colour: deep, animals: [['dog', 200, 215, 290]] }),
  'Advice-Inactive.png': tile({
    colour: cream,
    animals: [
      ['dog', 240, 190, 230],
      ['cat', 430, 200, 210, 1],
    ],
  }),

  'home/puppy-school.png': tile({ colour: violet, animals: [['terrier', 500, 195, 270]] }),
  'home/winter-walks.png': tile({ colour: '#D92A21', animals: [['dog', 500, 195, 275, 3]] }),
  'home/small-pets.png': tile({
    colour: deep,
    animals: [
      ['guineaPig', 420, 230, 190],
      ['rabbit', 545, 175, 215, 1],
    ],
  }),
  'home/wild-birds.png': tile({
    colour: '#1C6E4C',
    animals: [['robin', 500, 190, 250]],
    words: [
      { text: 'Feed the birds', x: 40, y: 160, size: 46 },
      { text: 'this winter', x: 40, y: 214, size: 46 },
      { text: 'Seed, suet and feeders', x: 40, y: 270, size: 24 },
    ],
  }),
  'join-the-club.png': {
    width: 654,
    height: 444,
    animals: [
      ['cat', 160, 250, 240],
      ['dog', 340, 200, 320],
      ['rabbit', 525, 265, 210],
    ],
    extra: heart(330, 30, 50) + heart(90, 90, 34) + heart(560, 100, 40),
  },
  'guest-offers.png': {
    width: 400,
    height: 112,
    extra: letter('Tovenwick Club', { x: 200, y: 74, size: 50, fill: lime, face: 'bold' }),
  },
  'club-news.png': square({ colour: sky, animals: [['budgie', 200, 205, 280, 1]] }),

  'offers/dog-treats.png': offer('3 for 2', 'on dog treats', green, 'dog'),
  'offers/cat-food.png': offer('Save £6', 'on big cat packs', violet, 'cat', 1),
  'offers/small-pet.png': offer('20% off', 'hay and bedding', deep, 'rabbit'),
  'offers/wild-bird.png': offer('2 for £10', 'on bird food', '#1C6E4C', 'robin'),
  'offers/aquatics.png': offer('15% off', 'all aquariums', '#0059AB', 'tropicalFish'),
  'offers/puppy.png': offer('£10 off', 'puppy starter kits', red, 'terrier', 2),

  'content/insurance.png': square({ animals: [['dog', 200, 200, 320, 2]] }),
  'content/repeat-delivery.png': square({ animals: [['cat', 200, 200, 320]] }),
  'content/events.png': square({ colour: yellow, animals: [['rabbit', 200, 210, 300]] }),
  'content/charity.png': square({ animals: [['terrier', 200, 200, 300]], extra: heart(330, 80, 70) }),
  'content/register-pets.png': square({
    animals: [
      ['cat', 130, 250, 220, 1],
      ['dog', 260, 180, 280],
    ],
  }),
  'content/welcome-pets.png': square({ animals: [['dog', 200, 200, 320]] }),
  'content/live-chat.svg': square({ animals: [['terrier', 200, 200, 300]] }),
  'content/sign-in-tile.png': square({ colour: cream, animals: [['hamster', 200, 205, 290]] }),
  'content/delivery.png': square({ colour: sky, animals: [['dog', 200, 205, 290, 1]] }),
  'content/returns.png': square({ colour: yellow, animals: [['terrier', 200, 205, 290, 1]] }),
  'content/club.png': square({ colour: '#DDF6C0', animals: [['cat', 200, 205, 290, 3]] }),
  'content/subscriptions.png': square({ colour: '#E0D9FF', animals: [['guineaPig', 200, 205, 290]] }),
  'content/website.png': square({ colour: cream, animals: [['budgie', 200, 205, 290]] }),
  'content/pets.png': square({ colour: '#FFE7E6', animals: [['rabbit', 200, 205, 290, 2]] }),
  'content/other.png': square({ colour: sky, animals: [['tortoise', 200, 205, 290]] }),
}
