import { MessageTile, type MessageTileProps } from './message-tile'
import { MessageTileHero } from './message-tile-hero'

const dog = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200"><path fill="#C98B4E" d="M50 80C30 40 20 60 25 110c3 25 20 20 25 10zm100 0c20-40 30-20 25 30-3 25-20 20-25 10z"/><ellipse cx="100" cy="105" rx="58" ry="62" fill="#E3B27A"/><ellipse cx="100" cy="130" rx="28" ry="24" fill="#FFF6E8"/><circle cx="78" cy="95" r="7"/><circle cx="122" cy="95" r="7"/><ellipse cx="100" cy="120" rx="10" ry="7"/></svg>')}`

const Tile = (props: Partial<MessageTileProps>) => (
  <MessageTile
    theme="Primary"
    title="Is Biscuit due a flea treatment?"
    subTitle="Protect them all year round with a plan."
    buttonText="Find out more"
    imageUrl={dog}
    accessibilityLabel="A brown dog"
    {...props}
  />
)

export default [
  { name: 'large image', element: <Tile variant="large image" /> },
  { name: 'small image', element: <Tile variant="small image" theme="Secondary" /> },
  { name: 'guitar pick', element: <Tile variant="guitar pick" theme="Subscription" /> },
  { name: 'pawprint', element: <Tile variant="pawprint" theme="Tertiary" /> },
  {
    name: 'full width, no close',
    element: <Tile variant="large image" isFullWidth hideClose imageSize={148} />,
  },
  {
    name: 'no picture, long heading',
    element: (
      <Tile
        imageUrl=""
        title="Your repeat delivery of Harbour and Hound adult salmon and potato arrives soon"
      />
    ),
  },
  {
    name: 'welcome',
    element: <MessageTileHero title="Welcome to the club" image={dog} closeAccessibilityLabel="Close" />,
  },
]
