/*
 * Shows the footer with four links, each built from a bare label without a press handler.
 */
import { CategoryFooter } from './category-footer'

const buttonList = ['Dog treats', 'Dog toys', 'Dog beds', 'Dog grooming'].map((label) => ({ label }))

export default [
  { name: 'with places to go', element: <CategoryFooter title="More to explore" buttonList={buttonList} /> },
]
