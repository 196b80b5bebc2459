/*
 * Shows a paragraph that starts closed. Only `showMore` and `showLess` are passed, because the
 * text draws its button in the default mode, which reads no other words.
 */
import { ShowMoreText } from './show-more-text'

const text =
  'A complete food for adult dogs, made in Yorkshire with fresh chicken, brown rice and garden vegetables. It has no added sugar and no artificial colours. Dogs with sensitive stomachs do well on it, and the small pieces suit breeds of every size. Feed it dry or with a little warm water.'

export default [
  {
    name: 'three lines at first',
    element: (
      <ShowMoreText text={text} translationStrings={{ showMore: 'Show more', showLess: 'Show less' }} />
    ),
  },
]
