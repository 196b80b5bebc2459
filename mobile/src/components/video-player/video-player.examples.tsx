import { picture } from '../../example-tools/picture'
import { VideoPlayer } from './video-player'

export default [
  {
    name: 'thumbnail',
    element: (
      <VideoPlayer
        source=""
        thumbnailUrl={picture()}
        thumbnailTitle="How to brush a nervous cat"
        height={240}
        translationStrings={{ playButton: 'Press to play' }}
      />
    ),
  },
]
