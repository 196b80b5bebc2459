/*
 * Ties the account's section ids to the components that draw them. The Record type makes the
 * compiler demand an entry for any id added to AccountSectionId.
 */
import type { ComponentType } from 'react'

import type { AccountSectionId } from '@/features/customer/account-slice'
import { PetcarePlans } from '@/features/subscriptions/components/petcare-plans/petcare-plans'
import type { RouteOf } from '@/navigation/routes'

import { Details } from './details/details'
import { Orders } from './orders/orders'
import { Account } from './overview/account'
import { PetProfiles } from './pet-profiles/pet-profiles'
import { AccountSettings } from './settings/account-settings'

export type AccountRoute = RouteOf<'AccountSelectorScreen'>
/**
 * The props offered to a section. A component that takes none, such as Account, still fits the
 * record.
 */
export type SectionProps = { route: AccountRoute }

/** What the account shows under its menu, by the menu's ids. */
export const sections: Record<AccountSectionId, ComponentType<SectionProps>> = {
  account: Account,
  details: Details,
  petProfiles: PetProfiles,
  orders: Orders,
  petcarePlans: PetcarePlans,
  settings: AccountSettings,
}
