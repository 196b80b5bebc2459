import { colours } from './colours'
import { spacing } from './spacing'

type Colour = { value: string }

export type Theme = {
  cta: {
    text: Colour
    background: Colour
    'background-hover': Colour
    'secondary-background-hover': Colour
  }
  'logo-background'?: Colour
  'pawprint-background'?: Colour
  background: Colour
  title: Colour
  body: Colour
  disclaimer?: Colour
}

export type ThemeMode = 'light' | 'dark'

function paint(
  background: string,
  text: string,
  button: string,
  buttonText: string,
  buttonHover: string,
  wash = 'rgba(255, 255, 255, 0.05)',
): Theme {
  return {
    cta: {
      text: { value: buttonText },
      background: { value: button },
      'background-hover': { value: buttonHover },
      'secondary-background-hover': { value: wash },
    },
    'logo-background': { value: '#FFFFFF' },
    background: { value: background },
    title: { value: text },
    body: { value: text },
  }
}

const general = (look: Theme, pawprint: string, disclaimer: string): Theme => ({
  ...look,
  'pawprint-background': { value: pawprint },
  disclaimer: { value: disclaimer },
})

const inBothModes = (look: Theme) => ({ light: look, dark: look })

const generalThemes = {
  generic: {
    light: general(
      paint('#FFFAF5', '#2A2A2A', '#2A2A2A', '#FFFFFF', '#525252', 'rgba(0, 0, 0, 0.05)'),
      '#FFFFFF',
      '#2A2A2A',
    ),
    dark: general(paint('#2A2A2A', '#FFFFFF', '#FFFFFF', '#2A2A2A', '#F9F9F9'), '#2A2A2A', '#FFFFFF'),
  },
  subscription: inBothModes(
    general(paint('#5537CD', '#FFFAF5', '#00AA28', '#FFFFFF', '#00871E'), '#FFFAF5', '#FFFFFF'),
  ),
  offer: inBothModes(
    general(paint('#D92A21', '#FFFAF5', '#FFFFFF', '#002828', '#F9F9F9'), '#FFFAF5', '#FFFFFF'),
  ),
  tovenwick: {
    light: general(paint('#FFFAF5', '#002828', '#00AA28', '#FFFFFF', '#00871E'), '#DDDDDD', '#002828'),
    dark: general(paint('#002828', '#FFFAF5', '#00AA28', '#FFFFFF', '#00871E'), '#FFFAF5', '#FFFFFF'),
  },
}

const brandTheme = (...look: Parameters<typeof paint>) => inBothModes(paint(...look))

/** The keys are shared with the content service, which names one for each block. */
const brandThemes = {
  'acorn-and-antler': brandTheme('#2F4A36', '#FFFAF5', '#F2C14E', '#2A2A2A', '#DDA92F'),
  barkwell: brandTheme('#FFF1DC', '#4A2A12', '#9A4A12', '#FFFFFF', '#7A3A0E'),
  'bramble-and-boots': brandTheme('#5B2146', '#FFF6FB', '#FFFFFF', '#5B2146', '#F6E3EF'),
  brightwhisker: brandTheme('#FFE3EC', '#6B1237', '#B01E57', '#FFFFFF', '#8C1745'),
  'burrow-and-hay': brandTheme('#F4EFD9', '#3D3A17', '#5F6B1B', '#FFFFFF', '#4A5415'),
  cloverpaw: brandTheme('#E3F5E1', '#143D1F', '#1E7A37', '#FFFFFF', '#175F2B'),
  copperbowl: brandTheme('#7A3B1D', '#FFF7F0', '#FFD9A8', '#4A220F', '#FFC57F'),
  fernhollow: brandTheme('#1F4D47', '#F4FFFC', '#BFE8D4', '#143631', '#A3DBC1'),
  'finley-and-finch': brandTheme('#FFF6C9', '#3B3410', '#7A5B00', '#FFFFFF', '#5F4700'),
  goldentail: brandTheme('#3A2E10', '#FFF8E3', '#F4C430', '#2A2A2A', '#DDAE17'),
  'harbour-and-hound': brandTheme('#123A5C', '#F5FAFF', '#FFFFFF', '#123A5C', '#E1EDF7'),
  hazelmoor: brandTheme('#EFE4D6', '#3F2A18', '#6E4522', '#FFFFFF', '#56361A'),
  kibblesmith: brandTheme('#2A2A2A', '#FFFFFF', '#FF8A3D', '#2A2A2A', '#F07420'),
  larkfield: brandTheme('#DDF1FB', '#0F3B52', '#12668F', '#FFFFFF', '#0D5070'),
  'little-paddle': brandTheme('#D8F6F4', '#0C3F3D', '#0E6F6B', '#FFFFFF', '#0A5754'),
  meadowmew: brandTheme('#F1E8FA', '#3B1F57', '#6A3A9C', '#FFFFFF', '#532D7B'),
  'nettle-and-oat': brandTheme('#EAF0D8', '#2E3A12', '#55701A', '#FFFFFF', '#425714'),
  oakridge: brandTheme('#4A3323', '#FFF9F2', '#EBCB9B', '#33231A', '#E0B97D'),
  perchwood: brandTheme('#DFF3E4', '#1A3F2A', '#23744A', '#FFFFFF', '#1A5A39'),
  'pipkin-and-paws': brandTheme('#FFE9DF', '#5A2210', '#B2401B', '#FFFFFF', '#8E3315'),
  quillery: brandTheme('#E9EAF8', '#23265A', '#3E44A8', '#FFFFFF', '#303585'),
  saltmarsh: brandTheme('#21505A', '#F3FCFE', '#FFE08A', '#173A42', '#FFD35C'),
  thistledown: brandTheme('#F7E6F5', '#4D1D48', '#8D3184', '#FFFFFF', '#702769'),
  tumbledown: brandTheme('#E8E2DA', '#36302A', '#5E5246', '#FFFFFF', '#494037'),
  wildbourne: brandTheme('#1D2B22', '#F6FFF8', '#9BD770', '#1D2B22', '#84C556'),
}

export const themes: Record<string, Record<ThemeMode, Theme>> &
  Record<keyof typeof generalThemes | keyof typeof brandThemes, Record<ThemeMode, Theme>> = {
  ...generalThemes,
  ...brandThemes,
}

/** The named theme, or the retailer's own when the key or the mode is not known. */
export function getTheme(key?: string, mode?: string): Theme {
  const known = mode === 'light' || mode === 'dark'
  const named = known && key && Object.hasOwn(themes, key) ? themes[key]?.[mode] : undefined
  return named ?? themes.tovenwick[known ? mode : 'light']
}

export const theme = { c: colours, themes, spacing }
