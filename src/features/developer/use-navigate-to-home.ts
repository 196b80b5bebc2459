import { useOpen } from '@/navigation/open'

export const useNavigateToHome = () => {
  const open = useOpen()
  return { handleHomePress: () => open('HomeScreen') }
}
