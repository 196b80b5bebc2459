import { AppRegistry, Text } from 'react-native'

const Page = () => <Text testID="home-screen">Home</Text>

AppRegistry.registerComponent('main', () => Page)
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') })
