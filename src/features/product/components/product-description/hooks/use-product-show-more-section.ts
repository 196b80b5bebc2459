import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, type FocusEvent } from 'react-native'

import { useReducedMotion } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const collapsedHeight = 100

export const useProductShowMoreSection = () => {
  const { t } = useTranslation()
  const reducedMotion = useReducedMotion()
  const [descriptionHeight, setDescriptionHeight] = useState(0)
  const [expanded, setExpanded] = useState(false)
  const [isReadMoreButtonVisible, setIsReadMoreButtonVisible] = useState(false)
  const reached = useRef<Partial<Element>>(undefined)
  const [height] = useState(() => new Animated.Value(collapsedHeight))

  useEffect(() => {
    const motion = Animated.timing(height, {
      toValue: expanded ? descriptionHeight : collapsedHeight,
      duration: reducedMotion ? 0 : 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    })
    motion.start()
    return () => motion.stop()
  }, [expanded, descriptionHeight, height, reducedMotion])

  return {
    height,
    expanded,
    isReadMoreButtonVisible,
    translationStrings: { showMore: t('Common.readMore'), showLess: t('Common.readLess') },
    handleShowMorePress: () => {
      reached.current = undefined
      setExpanded(!expanded)
    },
    /** The keyboard may reach a link that is still folded away: it opens, and the page follows. */
    onFocus: ({ target }: FocusEvent) => {
      if (expanded) return
      reached.current = target as Partial<Element>
      setExpanded(true)
    },
    onUnfolding: () => reached.current?.scrollIntoView?.({ block: 'nearest' }),
    onContentHeight: (measured: number) => {
      setDescriptionHeight(measured)
      if (measured > collapsedHeight) setIsReadMoreButtonVisible(true)
    },
  }
}
