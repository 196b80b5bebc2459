import { useEffect, useState } from 'react'

import { useGetSplashScreenJsonQuery } from '@/api/json-image-api'
import { endSplash } from '@/features/home/splash-end'
import { removeLaunchPicture } from '@/platform/launch-picture'

const duration = 4000

export const useSplash = () => {
  const [isVisible, setIsVisible] = useState(true)
  const { data: animationJson } = useGetSplashScreenJsonQuery(undefined, { skip: !isVisible })
  useEffect(() => {
    removeLaunchPicture()
    const timer = setTimeout(() => {
      setIsVisible(false)
      endSplash()
    }, duration)
    return () => clearTimeout(timer)
  }, [])
  return { isVisible, animationJson }
}
