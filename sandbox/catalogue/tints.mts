/** Colours of things that aren't packed, by the word in their name. */
const tints = {
  Heather: '#9C86B8',
  Oatmeal: '#CDB694',
  Slate: '#66727C',
  Charcoal: '#474C52',
  Claret: '#8E2B45',
  Red: '#D4363C',
  Blue: '#2C6FB7',
  Green: '#3B8F4D',
  Purple: '#7B4FA6',
  Orange: '#F08A24',
  Cream: '#E5D6BC',
  Grey: '#8E969C',
  Navy: '#28406B',
  Teal: '#1F8A8C',
  Plum: '#73345F',
  Forest: '#2F5B3F',
  Sky: '#5DA9D6',
  Tan: '#B0713B',
  Black: '#34363A',
  Mustard: '#D9A125',
  Berry: '#A8325A',
  Coral: '#EE7461',
  Stone: '#A69C8E',
  Pink: '#E68FAE',
  White: '#DDE2E4',
  Blush: '#DFA49D',
  Smoke: '#8C95A0',
  Dove: '#B4B7BD',
  Rose: '#CF6F83',
  Lagoon: '#2B9AA0',
  Kingfisher: '#1C86B5',
  Flamingo: '#F0798F',
  Cedar: '#A5643A',
  Sage: '#8AA380',
  Birch: '#C9B28E',
  Willow: '#9AA37B',
  Oak: '#A87B4B',
  Marrowbone: '#DDBE92',
  Chalk: '#C8CDCB',
}

const others = ['#1F8A8C', '#D9743B', '#7B4FA6', '#3B8F4D', '#CF4E5D', '#2C6FB7']

/** The colour that a name tells, else one that only depends on the turn. */
export const tintOf = (name: string, turn = 0): string =>
  Object.entries(tints).find(([word]) => name.split(/\W+/).includes(word))?.[1] ??
  others[turn % others.length] ??
  '#1F8A8C'
