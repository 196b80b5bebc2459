import { useState } from 'react'

import { dog } from '../../example-tools/picture'
import { Stack } from '../stack/stack'
import { ImageTile } from './image-tile'

function Tabs() {
  const [selected, select] = useState('Puppy')
  return (
    <Stack horizontal spacing="md">
      {['Puppy', 'Adult and senior'].map((label) => (
        <ImageTile
          key={label}
          label={label}
          accessiblityLabel={label}
          imageUrl={dog}
          selected={label === selected}
          onPress={() => select(label)}
        />
      ))}
    </Stack>
  )
}

export default [{ name: 'choice of two', element: <Tabs /> }]
