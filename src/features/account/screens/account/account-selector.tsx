import { useDeferredValue } from 'react'
import { ScrollView } from 'react-native'

import { AccountMenu, Alert, AnimatedView, animationStyles, View } from '@/components/design-system'
import { menuList } from '@/features/customer/account-slice'

import { sections, type SectionProps } from './sections'
import { useAccountSelector } from './use-account-selector'

/** The customer's account: one section at a time under a menu. */
export function AccountSelector({ route }: SectionProps) {
  const { t, firstName, successMessage, accountAlert, ...selector } = useAccountSelector(route)
  // The menu closes before the next section is drawn, which may be long.
  // A later release may have left the account in a section that this one lacks.
  const Section = sections[useDeferredValue(selector.selectedComponent)] ?? sections.account
  return (
    <View flex>
      <AccountMenu
        header={t('Common.greeting', { name: firstName })}
        menuList={[...menuList]}
        selectedItem={selector.selectedItem}
        onSelect={selector.handleSelectMenuItem}
      />
      <ScrollView ref={selector.scrollViewRef} style={{ marginTop: 140 }}>
        <View column="form" paddingHorizontal="lg" paddingTop="lg" paddingBottom={30} gap="lg">
          {successMessage ? <Alert theme="success" iconName="TickCircleFill" label={successMessage} /> : null}
          {accountAlert ? (
            <AnimatedView key={accountAlert.label} {...animationStyles.fromLeft}>
              <Alert {...accountAlert} />
            </AnimatedView>
          ) : null}
          <Section route={route} />
        </View>
      </ScrollView>
    </View>
  )
}
