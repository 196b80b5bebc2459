/*
 * Shows the list in both button looks with three addresses. The first keeps the default threshold
 * of 1 and starts with one address; the second starts with two.
 */
import { Text } from '../text/text'
import { ShowMoreList } from './show-more-list'

/**
 * Both pairs are needed: the outlined example reads the `Detail` words, the plain one the others.
 */
const words = {
  showMore: 'Show more',
  showLess: 'Show less',
  viewMoreDetail: 'View more',
  viewLessDetail: 'View less',
}
const addresses = ['12 Orchard Lane, Wilmslow', '4 Mill Street, Macclesfield', '88 London Road, Stockport']

export default [
  {
    name: 'plain',
    element: (
      <ShowMoreList data={addresses} renderItem={(line) => <Text>{line}</Text>} translationStrings={words} />
    ),
  },
  {
    name: 'outlined',
    element: (
      <ShowMoreList
        mode="outlined"
        data={addresses}
        showMoreThreshold={2}
        renderItem={(line) => <Text>{line}</Text>}
        translationStrings={words}
      />
    ),
  },
]
