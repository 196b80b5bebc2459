/*
 * Shows a sheet where a shopper enters a postcode and sees which delivery methods reach it. The
 * hook holds the entered text, the error and the status of each method, while this component turns
 * them into a row per method. For a health plan the search is left out and the rows are settled
 * from the start.
 */
import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Button, colours, SearchBar, Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { DeliveryOption } from './delivery-option'
import {
  deliveryTypes,
  useHomeDeliveryCheckAvailability,
  type HomeDeliverySheetPayload,
} from './use-home-delivery-check-availability'

/** Which ways of home delivery reach a postcode. A health plan always comes by post. */
export function HomeDeliveryCheckAvailabilitySheet({ payload }: { payload: HomeDeliverySheetPayload }) {
  const { t } = useTranslation()
  // Called for a health plan as well, since a hook can't be skipped; its search handlers then have
  // no control to call them.
  const check = useHomeDeliveryCheckAvailability(payload)
  const { isHealthPlan = false, isTidewell = false } = payload
  // True for the Standard method of a health plan, which swaps in the plan's own description and
  // price and is the one row marked available.
  const ofPlan = (method: string) => isHealthPlan && method === 'Standard'
  // Shared by the keyboard's search key and the button, so both start the same check. void drops
  // the result, as neither handler uses it.
  const submit = () => void check.handleOnSubmit()
  return (
    <BottomSheet
      id="home-delivery-check-availability-sheet"
      header={{ title: t('ProductDetails.homeDelivery.title'), fontWeight: 'bold' }}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <Stack spacing="xl" paddingHorizontal="xxl" paddingBottom="mega">
          <Text medium>
            {t(`ProductDetails.homeDelivery.${isHealthPlan ? 'healthPlanSubheading' : 'subheading'}`)}
          </Text>
          {isHealthPlan ? null : (
            <Stack spacing="md">
              <SearchBar
                value={check.enteredLocation}
                placeholder={t('AddressCombobox.enterAPostcode')}
                placeholderTextColor={colours.neutral.silver.value}
                autoCapitalize="characters"
                autoComplete="postal-code"
                returnKeyType="search"
                errorText={check.searchBarErrorText}
                onChangeText={check.handleLocationEntry}
                onClearPress={check.handleClearPress}
                onSubmitEditing={submit}
              />
              <Button
                variant="outlined"
                testID="home-delivery-availability-cta"
                label={t('Delivery.search')}
                accessibilityLabel={t('Delivery.A11y.deliveryCheck')}
                loading={check.isLoading}
                onPress={submit}
              />
            </Stack>
          )}
          {deliveryTypes.map((method) => {
            // The threshold goes to each text, whether or not the text mentions it: 25 with
            // isTidewell, 45 without.
            const say = (key: string) =>
              t(`Delivery.deliveryMethods.${method}.${key}`, { deliveryThreshold: isTidewell ? 25 : 45 })
            // Without a status the row has no icon. 'Valid' gives a tick and another status a
            // cross, while a health plan ignores the status: a tick for Standard, a cross for the
            // rest.
            const status = check.statusOf(method)
            return (
              <DeliveryOption
                key={method}
                method={method}
                heading={say('title')}
                subheading={say(ofPlan(method) ? 'healthPlanDescription' : 'description')}
                price={say(ofPlan(method) ? 'healthPlanPrice' : 'price')}
                showIcon={isHealthPlan || Boolean(status)}
                available={isHealthPlan ? ofPlan(method) : status === 'Valid'}
              />
            )
          })}
          <Text variant="legal">{t('Delivery.deliveryDisclaimer')}</Text>
        </Stack>
      </ScrollView>
    </BottomSheet>
  )
}
