/*
 * Draws the account's landing section from what useAccount returns. Orders and pets each come in
 * two forms: a heading above the first entry when there is one, and otherwise a card that says
 * either that loading failed or that there is nothing yet. The entry is tested before the failure,
 * so data still held is shown even after a later fetch has failed. Headings and cards lead to
 * other sections through showSection, while adding a pet and going home open screens.
 */
import { Button, Skeleton, spacing, View } from '@/components/design-system'
import { PetTile } from '@/features/my-pets/components/pet-tile/pet-tile'
import { OrderHistoryTile } from '@/features/orders/components/order-history-tile/order-history-tile'

import { accountSkeleton } from './account-skeleton'
import { OverviewCard } from './overview-card'
import { SectionHeading } from './section-heading'
import { useAccount } from './use-account'

/**
 * `as const` keeps ids and icon names as literal types. Widened to string, they would no longer
 * fit showSection's AccountSectionId or the card's IconName.
 */
const otherSections = [
  { id: 'details', texts: 'MyDetailsCard', iconName: 'AccountOutline' },
  { id: 'settings', texts: 'MySettingsCard', iconName: 'FilterOutline' },
] as const

/**
 * Prefix of the translation keys below: joined with `.MySettingsCard.header`, it gives
 * `Account.AccountScreen.MySettingsCard.header`.
 */
const texts = 'Account.AccountScreen'

/** Like the cards, it brings the space below it. */
const block = { gap: spacing.lg, marginBottom: 16 }

/** The account at a glance: the latest order, the first pet and the way to everything else. */
export function Account() {
  const { t, latestOrder, firstPet, isLoading, showSection, ...account } = useAccount()
  const showOrders = () => showSection('orders')
  const showPets = () => showSection('petProfiles')
  // Used when there is no first pet. A failed query gets its own words, so that a customer whose
  // pets couldn't be fetched isn't told to create a first profile. In both cases the press leads
  // to the pets section, where a profile can be added.
  const petsCard = account.havePetsFailed
    ? {
        header: t(`${texts}.PetProfilesCard.header`),
        body: t('Common.somethingWentWrong'),
        buttonLabel: t(`${texts}.PetProfilesCard.linkLabel`),
      }
    : {
        header: t(`${texts}.CreateAPetProfileCard.header`),
        body: t(`${texts}.CreateAPetProfileCard.body`),
        buttonLabel: t(`${texts}.CreateAPetProfileCard.buttonLabel`),
      }
  // The content inside Skeleton is evaluated while loading too, so it has to cope with missing
  // data: as long as latestOrder or firstPet is undefined, the card branch is the one built.
  return (
    <View testID="account-screen">
      <Skeleton
        isLoading={isLoading}
        layout={accountSkeleton}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        <View>
          {latestOrder ? (
            <View style={block}>
              <SectionHeading
                title={t(`${texts}.MyOrdersCard.header`)}
                linkLabel={t(`${texts}.MyOrdersCard.buttonLabel`)}
                accessibilityLabel={t('Account.a11y.viewAllOrders')}
                onPress={showOrders}
                testID="my-orders-header"
              />
              <OrderHistoryTile {...latestOrder} />
            </View>
          ) : (
            <OverviewCard
              header={t(`${texts}.MyOrdersCard.header`)}
              body={t(account.hasHistoryFailed ? 'Common.somethingWentWrong' : `${texts}.MyOrdersCard.body`)}
              iconName="OrderSuccessOutline"
              buttonLabel={t(`${texts}.MyOrdersCard.buttonLabel`)}
              onPress={showOrders}
            />
          )}
          {firstPet ? (
            <View style={block}>
              <SectionHeading
                title={t(`${texts}.PetProfilesCard.header`)}
                linkLabel={t(`${texts}.PetProfilesCard.linkLabel`)}
                accessibilityLabel={t('Account.a11y.viewAllPets')}
                onPress={showPets}
                testID="my-pets-header"
              />
              <PetTile pet={firstPet} showEditButton />
              <Button
                variant="outlined"
                label={t('PetProfiles.addAPetProfile')}
                iconName="PlusCircleFill"
                iconOnRight
                onPress={account.navigateToAddPetProfile}
                testID="add-pet-profile-button"
              />
            </View>
          ) : (
            <OverviewCard
              {...petsCard}
              iconName="DogOutline"
              onPress={showPets}
              testId="account-card-pet-profiles"
            />
          )}
          {otherSections.map((section) => (
            <OverviewCard
              key={section.id}
              header={t(`${texts}.${section.texts}.header`)}
              body={t(`${texts}.${section.texts}.body`)}
              iconName={section.iconName}
              buttonLabel={t(`${texts}.${section.texts}.buttonLabel`)}
              onPress={() => showSection(section.id)}
            />
          ))}
          <Button label="Home" onPress={account.navigateHome} />
        </View>
      </Skeleton>
    </View>
  )
}
