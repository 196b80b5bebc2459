import { useTranslation } from '@/i18n/use-translation'
import { VideoPlayer as Base, type VideoPlayerProps } from 'pellory'

export function VideoPlayer(props: Omit<VideoPlayerProps, 'translationStrings'>) {
  const { t } = useTranslation()
  return <Base {...props} translationStrings={{ playButton: t('VideoPlayer.playButton') }} />
}
