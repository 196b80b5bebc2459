import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

const longestName = 10

/** A long name would not leave the greeting on its two lines. */
export const greetingOf = (firstName = '') =>
  firstName.length > longestName
    ? { welcomeBackSuffix: '.', nameToDisplay: '' }
    : { welcomeBackSuffix: ' ', nameToDisplay: firstName }

export const useWelcomeBack = () => {
  const { t } = useTranslation()
  const isSignedIn = useIsSignedIn()
  const { data: customer } = useGetCustomerQuery({ skip: !isSignedIn })
  return { t, ...greetingOf(customer?.firstName) }
}
