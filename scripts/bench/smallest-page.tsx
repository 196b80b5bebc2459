import { useState } from 'react'
import { AppRegistry, Text, type RootTag } from 'react-native'

const texts = Array.from({ length: 300 }, (_, index) => `Text ${index}`)

/** One text. A press on it draws many more: how long that takes tells how fast the machine is. */
function Page() {
  const [presses, setPresses] = useState(0)
  return (
    <>
      <Text testID="home-screen" onPress={() => setPresses(presses + 1)}>
        Home
      </Text>
      {presses > 0 && texts.map((text) => <Text key={`${presses} ${text}`}>{text}</Text>)}
    </>
  )
}

AppRegistry.registerComponent('main', () => Page)
AppRegistry.runApplication('main', {
  // In a browser the tag is the element itself.
  initialProps: {},
  rootTag: document.getElementById('root') as unknown as RootTag,
})
