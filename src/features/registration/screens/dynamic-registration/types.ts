import type { AccountStackParams, SuccessRoute } from '@/navigation/routes'

type Params = NonNullable<AccountStackParams['DynamicRegistrationScreen']>

export type RegistrationNavigation = {
  navigate: (name: string, params?: object) => void
  replace: (name: string, params?: object) => void
  goBack: () => void
  setParams: (params: { [Name in keyof Params]?: Params[Name] | undefined }) => void
}
export type RegistrationRoute = { params?: Params }

export type RegistrationOption = 'Join' | 'AlreadyHasCard' | 'AlreadyHasAccount'

/** What each step is given. It saves its own data, then calls `onStepSubmit`. */
export type StepProps = {
  navigation: RegistrationNavigation
  flowName: string
  preselectedRadioButton: RegistrationOption
  onSignInSuccessRoute?: SuccessRoute | undefined
  onStepSubmit: () => Promise<void>
  isCompletingRegistrationStep: boolean
  /** Somebody has signed in to the account that this sign-up made, and goes on with it. */
  onOwnerSignedIn: (customerId: string) => void
}
