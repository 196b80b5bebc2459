import { createContext, use, useRef, type ComponentProps, type RefObject } from 'react'
import type { RefCallBack } from 'react-hook-form'
import { Platform, type ScrollViewInstance, type ViewInstance } from 'react-native'

import { KeyboardScrollView } from '@/components/design-system'

const PageContext = createContext<RefObject<ScrollViewInstance | null> | null>(null)

/** The page that a pet's form stands on. */
export function PetFormPage(props: Omit<ComponentProps<typeof KeyboardScrollView>, 'ref'>) {
  const page = useRef<ScrollViewInstance>(null)
  return (
    <PageContext value={page}>
      <KeyboardScrollView ref={page} {...props} />
    </PageContext>
  )
}

type Field = Pick<ViewInstance, 'focus'> & Partial<Pick<ViewInstance, 'measureLayout'>>

/** For what is asked there. */
const roomAbove = 64

/**
 * The `ref` of a field that is pressed, not typed into. Phones can't give it the focus when the form leads to it, so
 * the page scrolls there.
 */
export const usePressedField = (ref: RefCallBack): ((field: Field | null) => void) => {
  const page = use(PageContext)
  if (Platform.OS === 'web') return ref
  const scrollTo = (y: number) => page?.current?.scrollTo({ y: Math.max(0, y - roomAbove), animated: true })
  const leadTo = (field: Field) => {
    const content = page?.current?.getInnerViewRef()
    if (content) field.measureLayout?.(content, (_x, y) => scrollTo(y))
  }
  return (field) => ref(field && { focus: () => leadTo(field) })
}
