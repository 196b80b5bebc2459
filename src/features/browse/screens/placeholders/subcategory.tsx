import { Button } from '@/components/design-system'
import { useOpen } from '@/navigation/open'
import type { RouteOf } from '@/navigation/routes'

import { makeBrandMenuItems } from './menu-content'
import { MenuPage } from './menu-page'

const MOCK_DEPARTMENT = 'Mock department - Dry Dog Food'
const items = makeBrandMenuItems(10)

export function Subcategory({ route }: { route: RouteOf<'Subcategory'> }) {
  const open = useOpen()
  return (
    <MenuPage title={route.params.subcategory} items={items} testID="subcategory-screen-brands-menu">
      <Button
        variant="ghost"
        label={MOCK_DEPARTMENT}
        onPress={() => open('Department', { department: MOCK_DEPARTMENT })}
      />
    </MenuPage>
  )
}
