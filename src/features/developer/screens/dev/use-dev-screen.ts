import { useNavigateToHome } from '@/features/developer/use-navigate-to-home'
import { useOpen } from '@/navigation/open'

export const useDevScreen = () => {
  const open = useOpen()
  const { handleHomePress } = useNavigateToHome()
  const handleListerPress = () => open('SearchResults', { initialFacets: 'Dog food' })
  return { handleHomePress, handleListerPress }
}
