import { useState } from 'react'

import { colours, type IconName } from '@/components/design-system'
import { useLegalDocWebView, type LegalDocType } from '@/components/legal-doc/use-legal-doc-web-view'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'
import { rateApp } from '@/platform/app-review'
import { device } from '@/platform/device'
import { useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useOpen } from '../open'

export type SideDrawerItem = {
  title: string
  icon?: IconName
  onPress: () => void
  chevron?: boolean
  textColour?: string
}

export type MenuType = 'base' | 't&cs'

const pressesForUtilityMenu = 10

/** The side drawer's menus, and what their entries do. */
export const useSideDrawer = () => {
  const open = useOpen()
  const { t } = useTranslation()
  const { isSignedIn, signOut } = useAuth()
  const { openLegalDocWebView } = useLegalDocWebView()
  const { sessionCorrelationId, principalCorrelationId } = useAppSelector((state) => state.global)
  const [displayedMenu, setDisplayedMenu] = useState<MenuType>('base')
  const [pressCount, setPressCount] = useState(0)

  const handleSignOutPress = async () => {
    await signOut()
    open('HomeScreen')
  }

  const baseMenu = (): SideDrawerItem[] => {
    const common: SideDrawerItem[] = [
      {
        title: t('SideDrawer.termsAndPrivacyInfo'),
        icon: 'InfoOutline',
        chevron: true,
        onPress: () => setDisplayedMenu('t&cs'),
      },
      { title: t('SideDrawer.findUs'), icon: 'LocationPinOutline', onPress: () => open('StoreFinder') },
      { title: t('SideDrawer.grooming'), icon: 'DogOutline', onPress: () => open('Main') },
      { title: t('SideDrawer.petInsurance'), icon: 'InsuranceOutline', onPress: () => open('PetPlanHome') },
      {
        title: t('SideDrawer.rateTheApp'),
        icon: 'StarOutline',
        onPress: () => void rateApp().catch(logErrorToAppInsights),
      },
    ]
    if (!isSignedIn) return common
    return [
      {
        title: t('SideDrawer.myAccount'),
        icon: 'MyAccount',
        onPress: () => open('AccountSelectorScreen'),
      },
      ...common,
      {
        title: t('SideDrawer.signOut'),
        icon: 'SignOut',
        textColour: colours.error.base.value,
        onPress: () => void handleSignOutPress(),
      },
    ]
  }

  const legalMenu = (): SideDrawerItem[] => {
    const document = (key: string, docType: LegalDocType) => ({
      title: t(`SideDrawer.${key}`),
      onPress: () => void openLegalDocWebView(docType),
    })
    return [
      ...(isSignedIn ? [document('TermsAndConditions.vipClub', 'Tovenwick Club Terms and Conditions')] : []),
      document('privacyPolicy', 'Privacy Policy'),
      document('TermsAndConditions.tovenwick', 'Terms and Conditions'),
    ]
  }

  return {
    displayedMenu,
    isSignedIn,
    itemsToDisplay: displayedMenu === 'base' ? baseMenu() : legalMenu(),
    showUtilityMenuItems: !device.isProduction && pressCount >= pressesForUtilityMenu,
    sessionCorrelationId,
    principalCorrelationId,
    handleBackPress: () => setDisplayedMenu('base'),
    handleVersionNumberPress: () => setPressCount((count) => count + 1),
  }
}
