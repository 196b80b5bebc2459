import { FormProvider } from 'react-hook-form'

import { columnWidths, KeyboardScrollView, Skeleton, Stack, Text, View } from '@/components/design-system'
import { AccountStackRoutes } from '@/navigation/routes'

import { copySkeleton } from '../skeletons'
import type { StepProps } from '../types'
import { RegistrationError } from './registration-error'
import { RegistrationForm } from './registration-form'
import { RegistrationOptions } from './registration-options'
import { SignInTile } from './sign-in-tile'
import { useAboutYouContent } from './use-about-you-content'
import { useRegister } from './use-register'

/** Who the new customer is. Somebody who has an account already signs in instead. */
export function Register(props: StepProps) {
  const { navigation, onSignInSuccessRoute, isCompletingRegistrationStep } = props
  const { initialisingContent, screenContent, signInTileContent } = useAboutYouContent(
    navigation,
    onSignInSuccessRoute,
  )
  const register = useRegister(props)
  return (
    <KeyboardScrollView
      {...register.scrolling}
      testID="register-redesign-scroll-container"
      verticalOffset={150}
      scrollEventThrottle={300}
    >
      <FormProvider {...register.form}>
        <View
          fullWidth
          maxWidth={columnWidths.form}
          padding="lg"
          paddingBottom="jumbo"
          style={{ alignSelf: 'center' }}
        >
          <View onLayout={register.onIntroductionLayout}>
            <Skeleton isLoading={initialisingContent} layout={copySkeleton}>
              <Stack spacing="sm">
                <Text type="brand" variant="heading_3" accessibilityRole="header" testID="register-title">
                  {screenContent.heading}
                </Text>
                <Text>{screenContent.bodyText}</Text>
              </Stack>
            </Skeleton>
            <View paddingVertical="xxl">
              <RegistrationOptions selected={register.selectedRadioButton} onSelect={register.select} />
            </View>
          </View>
          {register.selectedRadioButton === 'AlreadyHasAccount' ? (
            <SignInTile {...signInTileContent} />
          ) : (
            <Stack spacing="xxl">
              <RegistrationError
                onSignedIn={async () => {
                  if (!(await register.goOnAsOwner()))
                    navigation.replace(AccountStackRoutes.AccountSelectorScreen)
                }}
                isDuplicate={register.isDuplicate}
                isServerError={register.isServerError}
                termsError={register.termsError}
              />
              <RegistrationForm
                onSubmit={register.submitForm}
                isLoading={register.isLoading || isCompletingRegistrationStep}
                onOptionsShow={register.scrollToShowAddressOptions}
              />
            </Stack>
          )}
        </View>
      </FormProvider>
    </KeyboardScrollView>
  )
}
