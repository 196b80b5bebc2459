import { dog } from '../../example-tools/picture'
import { MessageTile, type MessageTileProps } from './message-tile'
import { MessageTileHero } from './message-tile-hero'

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
