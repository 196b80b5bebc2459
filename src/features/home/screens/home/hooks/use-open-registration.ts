import { useOpen } from '@/navigation/open'

/** Opens the way into the club, for a new member or for one who has a card already. */
export const useOpenRegistration = () => {
  const open = useOpen()
  return (preselectedRadioButton: 'Join' | 'AlreadyHasCard') =>
    open('DynamicRegistrationScreen', {
      preselectedRadioButton,
      flowName: 'EnhancedEcommRegistrationFlow',
    })
}
