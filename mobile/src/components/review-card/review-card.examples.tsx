import { Stack } from '../stack/stack'
import { ReviewCard } from './review-card'

const short = 'Our terrier used to leave half her bowl. Not any more.'
const review = { rating: 4.5, title: 'Clean bowl every time', name: 'Priya', location: 'Leeds' }

export default [
  {
    name: 'short, long',
    element: (
      <Stack spacing="mega">
        <ReviewCard {...review} description={short} submissionDate={new Date(Date.now() - 5 * 86_400_000)} />
        <ReviewCard {...review} description={`${short} `.repeat(8)} submissionDate={new Date(2024, 1, 1)} />
      </Stack>
    ),
  },
]
