import type { HealthPlanProduct, HealthPlanRouteParams } from '@/navigation/routes'

type KnownPet = Extract<HealthPlanRouteParams, { globalPetId: string }>
type NewPet = Extract<HealthPlanRouteParams, { petType: unknown }>

/** For a known pet: a customer's own, or one that a guest described before. */
export const isSignedInRoute = (params: unknown): params is KnownPet =>
  typeof params === 'object' && params !== null && 'globalPetId' in params

export const isSignedOutRoute = (params: unknown): params is NewPet =>
  typeof params === 'object' && params !== null && 'petType' in params

/** What the sign-up hands from one screen to the next. */
export const productOf = ({
  baseProductId,
  productId,
  medicationLowerWeight,
  medicationUpperWeight,
  petTreatmentTypes,
}: HealthPlanProduct): HealthPlanProduct => ({
  baseProductId,
  productId,
  medicationLowerWeight,
  medicationUpperWeight,
  petTreatmentTypes,
})

/** The bounds belong to the range. */
export const suitsWeight = (
  { medicationLowerWeight = 0, medicationUpperWeight = Infinity }: HealthPlanProduct,
  kilograms: number,
) => kilograms >= medicationLowerWeight && kilograms <= medicationUpperWeight
