import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'

import { useReducedMotion } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const collapsedHeight = 100

export const useProductShowMoreSection = () => {
  const { t } = useTranslation()
  const reducedMotion = useReducedMotion()
  const [descriptionHeight, setDescriptionHeight] = useState(0)
  const [expanded, setExpanded] = useState(false)
  const [isReadMoreButtonVisible, setIsReadMoreButtonVisible] = useState(false)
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
    handleShowMorePress: () => setExpanded(!expanded),
    showAll: () => setExpanded(true),
    onContentHeight: (measured: number) => {
      setDescriptionHeight(measured)
      if (measured > collapsedHeight) setIsReadMoreButtonVisible(true)
    },
  }
}
