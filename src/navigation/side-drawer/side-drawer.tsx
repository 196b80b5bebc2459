import type { DrawerContentComponentProps } from '@react-navigation/drawer'

import { ListItem, View } from '@/components/design-system'

import { DrawerFrame } from './drawer-frame'
import { ListHeading } from './list-heading'
import { useSideDrawer } from './use-side-drawer'
import { UtilityMenu } from './utility-menu'
import { VersionFooter } from './version-footer'

/** The app's menu. */
export function SideDrawer({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const drawer = useSideDrawer()
  return (
    <DrawerFrame
      navigation={navigation}
      label="Tovenwick"
      heading={
        <ListHeading
          onBackPress={drawer.handleBackPress}
          isSignedIn={drawer.isSignedIn}
          menuType={drawer.displayedMenu}
          navigation={navigation}
        />
      }
    >
      <View role="menu">
        {drawer.itemsToDisplay.map(({ title, icon, onPress, chevron, textColour }, index) => (
          <ListItem
            key={title}
            text={title}
            textColor={textColour}
            leftIconName={icon}
            leftIconColor={textColour}
            showChevron={chevron}
            hideTopBorder={index !== 0}
            onPress={onPress}
          />
        ))}
        {drawer.showUtilityMenuItems ? <UtilityMenu /> : null}
      </View>
      <View flexG justifyContent="flex-end">
        <VersionFooter
          onPress={drawer.handleVersionNumberPress}
          sessionCorrelationId={drawer.sessionCorrelationId}
          principalCorrelationId={drawer.principalCorrelationId}
        />
      </View>
    </DrawerFrame>
  )
}
