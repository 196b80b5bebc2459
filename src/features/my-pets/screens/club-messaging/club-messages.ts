import { config } from '@/platform/config'

export type ClubMessage = {
  title: string
  /** Tells it from the others. */
  slug: string
  /** As it is shown. */
  validTo: string
  image: { uri: string; alt: string }
}

/** A sample: no service sends messages of the club yet. */
export const fakeMessages: ClubMessage[] = [
  {
    title: 'A warm welcome to you',
    slug: 'a-warm-welcome-to-you',
    validTo: '25 July 2023',
    image: {
      uri: `${config.CDN_BASE_URL}images/Advice-Inactive.png`,
      alt: 'A cat and a dog, resting together in a tight, circular formation that resembles the Yin and Yang symbol.',
    },
  },
]
