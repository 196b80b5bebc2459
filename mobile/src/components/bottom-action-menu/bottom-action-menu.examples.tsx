import { useRef, useState } from 'react'

import { Button } from '../button/button'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { BottomActionMenu, type BottomActionMenuHandle } from './bottom-action-menu'

function Opener() {
  const menu = useRef<BottomActionMenuHandle>(null)
  const [chosen, setChosen] = useState('nothing yet')
  const options = ['Take a photo', 'Choose from library']
  const open = () =>
    menu.current?.open({
      options,
      actionPress: (number) => setChosen(options[number - 1] ?? ''),
      onActionMenuCancel: () => setChosen('cancelled'),
    })
  return (
    <Stack spacing="md">
      <Button variant="outlined" label="Add a picture" onPress={open} />
      <Text variant="caption">Chosen: {chosen}</Text>
      <BottomActionMenu ref={menu} />
    </Stack>
  )
}

export default [{ name: 'opens a menu', element: <Opener /> }]
