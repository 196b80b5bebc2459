import { useGetHomeGuestJsonQuery } from '@/api/json-image-api'
import { resetRegistrationProcess } from '@/features/customer/registration-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { useOpenRegistration } from './use-open-registration'

export const useWelcomeToTovenwick = () => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  const openRegistration = useOpenRegistration()
  const { data: animationJson } = useGetHomeGuestJsonQuery()
  return {
    t,
    animationJson,
    handleJoinTodayPress: () => {
      dispatch(resetRegistrationProcess())
      openRegistration('Join')
    },
    /** Someone who began to link a card goes on where they were. */
    handleIHaveCardPress: () => openRegistration('AlreadyHasCard'),
    handleSignInPress: () => void signIn(),
  }
}
