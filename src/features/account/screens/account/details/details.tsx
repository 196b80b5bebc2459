import { Skeleton, Text, TextButton, View, type SkeletonBox } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { getPrimaryPhone } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { ContactDetailsCard } from './contact-details-card'
import { MyAddresses } from './my-addresses'
import { MyPaymentMethods } from './my-payment-methods'

const detailsSkeletonLayout: SkeletonBox[] = [
  { width: '50%', height: 40, marginTop: 20 },
  { width: '100%', height: 100, marginTop: 20 },
]

/** Who the customer is, where their orders go and what they pay with. */
export function Details() {
  const { t } = useTranslation()
  const open = useOpen()
  const { data: customer, isLoading, isError, refetch } = useGetCustomerQuery()
  const phoneNumber = getPrimaryPhone(customer)
  const fullName =
    customer?.firstName && customer.lastName ? `${customer.firstName} ${customer.lastName}` : ''
  const editPersonalDetails = () => open('EditPersonalDetailsScreen')
  if (isError && !customer) return <LoadingFailed onRetry={() => void refetch()} />
  return (
    <Skeleton
      isLoading={isLoading}
      layout={detailsSkeletonLayout}
      containerStyle={{ backgroundColor: 'transparent' }}
    >
      <View gap="xxl">
        <View gap="lg" testID="details-screen">
          <Text variant="subheading" accessibilityRole="header">
            {t('Details.contactDetails')}
          </Text>
          {customer ? (
            <ContactDetailsCard
              fullName={fullName}
              phoneNumber={phoneNumber}
              emailAddress={customer.email.emailAddress}
              onEditPress={editPersonalDetails}
            />
          ) : null}
          {fullName || phoneNumber ? null : (
            <View testID="add-name-mobile-button">
              <TextButton
                theme="black"
                fullWidth={false}
                label={t('Details.addYourNameAndMobileNumber')}
                accessibilityLabel={t('ContactDetailsCard.Accessibility.editPersonalDetails')}
                onPress={editPersonalDetails}
                style={{ alignSelf: 'flex-start' }}
              />
            </View>
          )}
        </View>
        <MyAddresses addresses={customer?.deliveryAddresses ?? []} />
        <MyPaymentMethods />
      </View>
    </Skeleton>
  )
}
