import type { CustomerAddress } from './customers'

export interface RegistrationStep {
  name: string
  isOptional: boolean
}

/** The steps of a sign-up, as the server orders them. */
export interface RegistrationFlow {
  id: string
  completeRegistrationSteps?: RegistrationStep[]
  incompleteRegistrationSteps?: RegistrationStep[]
}

export interface StepCompletion {
  stepName: string
  /** The id of the customer who is signing up. */
  validationEntityId: string
}

export interface EcommCustomerRequest {
  email: string
  password: string
  firstName: string
  lastName: string
  phoneNumber: string
  address: Pick<CustomerAddress, 'line1' | 'line2' | 'city' | 'postcode'>
  /** Sixteen digits, when a club card is linked. */
  vipNumber?: string
}
