import { DrawerActions } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'

import { Icon, View, type IconName } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { GroomingStackRoutes, PetPlanStackRoutes } from '@/navigation/routes'

import { Header } from './header'
import { HeaderButton } from './header-button'

type Section = {
  routes: object
  logo: { name: IconName; width: number; height: number; testID: string }
  menuLabel: TextKey
  closeLabel: TextKey
  tab: 'MyPetsStack' | 'BookingsStack'
}

const sections: Section[] = [
  {
    routes: PetPlanStackRoutes,
    logo: { name: 'TovenwickAndPetplan', width: 153, height: 24, testID: 'header-petplan-logo' },
    menuLabel: 'Accessibility.showPetPlanNavMenu',
    closeLabel: 'Accessibility.closePetPlans',
    tab: 'MyPetsStack',
  },
  {
    routes: GroomingStackRoutes,
    logo: { name: 'TovenwickGrooming', width: 72, height: 48, testID: 'header-grooming-logo' },
    menuLabel: 'Accessibility.showGroomingNavMenu',
    closeLabel: 'Accessibility.closeGrooming',
    tab: 'BookingsStack',
  },
]

type PetPlanHeaderProps = {
  route: { name: string }
  navigation: { goBack: () => void; dispatch: (action: ReturnType<typeof DrawerActions.openDrawer>) => void }
  leftIconComponent?: ReactNode
  rightIconComponent?: ReactNode
}

/** The header of the insurance and the grooming section, which have menus of their own. */
export function PetPlanHeader({
  route,
  navigation,
  leftIconComponent,
  rightIconComponent,
}: PetPlanHeaderProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const window = useWindowDimensions()
  const section = sections.find(({ routes }) => Object.values(routes).includes(route.name))
  if (!section) return null
  return (
    <Header
      onBackPress={navigation.goBack}
      logoIcon={
        <View marginTop="md">
          {/* From the bar's middle to the cross, narrow phones have less room. */}
          <Icon {...section.logo} width={Math.min(section.logo.width, window.width / 2 - 30)} />
        </View>
      }
      leftIconComponent={
        leftIconComponent ?? (
          <HeaderButton
            icon="MenuFill"
            size={18}
            label={t(section.menuLabel)}
            onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
            testID="left-icon-component"
          />
        )
      }
      rightIconComponent={
        rightIconComponent ?? (
          <HeaderButton
            icon="CrossOutline"
            size={18}
            label={t(section.closeLabel)}
            onPress={() => open(section.tab)}
            testID="right-icon-component"
          />
        )
      }
    />
  )
}
