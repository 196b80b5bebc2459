import { ScrollView, StyleSheet, View } from 'react-native'

import { colours } from '@/components/design-system'

import { useHome } from './hooks/use-home'
import { Featured } from './subcomponents/featured'
import { ShopByPet } from './subcomponents/shop-by-pet'
import { Welcome } from './subcomponents/welcome'

export function HomeScreen() {
  const { firstName, isSignedIn, openSignIn, search } = useHome()
  return (
    <ScrollView testID="home-screen" style={styles.screen}>
      <View style={styles.content}>
        <Welcome firstName={firstName} isSignedIn={isSignedIn} onSignInPress={openSignIn} />
        <ShopByPet onPress={(name) => search(name)} />
        <Featured onPress={(searchTerm) => search(searchTerm)} />
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colours.flavours['off-white'].value },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 32, padding: 16, paddingBottom: 40 },
})
