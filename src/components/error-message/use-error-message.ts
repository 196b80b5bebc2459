import { useNavigation } from '@react-navigation/native'

export function useErrorMessage() {
  const { goBack } = useNavigation()
  return { goBack }
}
