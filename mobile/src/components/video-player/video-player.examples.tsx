import { VideoPlayer } from './video-player'

const picture =
  'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" width="4" height="3"%3E%3Crect width="4" height="3" fill="%231F4D47"/%3E%3Ccircle cx="3" cy="1" r="1" fill="%2300AA28"/%3E%3C/svg%3E'

export default [
  {
    name: 'thumbnail',
    element: (
      <VideoPlayer
        source=""
        thumbnailUrl={picture}
        thumbnailTitle="How to brush a nervous cat"
        height={240}
        translationStrings={{ playButton: 'Press to play' }}
      />
    ),
  },
]
