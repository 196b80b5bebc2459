import { AppRegistry, Text, type RootTag } from 'react-native'

const Page = () => <Text testID="home-screen">Home</Text>

AppRegistry.registerComponent('main', () => Page)
AppRegistry.runApplication('main', {
  // In a browser the tag is the element itself.
  initialProps: {},
  rootTag: document.getElementById('root') as unknown as RootTag,
})
