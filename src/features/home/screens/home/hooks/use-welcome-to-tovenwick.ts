import { useGetHomeGuestJsonQuery } from '@/api/json-image-api'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'

import { useOpenRegistration } from './use-open-registration'

export const useWelcomeToTovenwick = () => {
  const { t } = useTranslation()
  const { signIn } = useAuth()
  const openRegistration = useOpenRegistration()
  const { data: animationJson } = useGetHomeGuestJsonQuery()
  return {
    t,
    animationJson,
    handleJoinTodayPress: () => openRegistration('Join'),
    handleIHaveCardPress: () => openRegistration('AlreadyHasCard'),
    handleSignInPress: () => void signIn(),
  }
}
