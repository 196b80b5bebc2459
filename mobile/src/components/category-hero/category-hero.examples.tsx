/*
 * Shows the heading with four subcategory buttons and then with the title alone, where the heading
 * takes its bottom padding.
 */
import { CategoryHero } from './category-hero'

const buttonList = ['Dry dog food', 'Wet dog food', 'Puppy food', 'Senior dog food'].map((label) => ({
  label,
}))

export default [
  { name: 'with subcategories', element: <CategoryHero title="Dog food" buttonList={buttonList} /> },
  { name: 'alone', element: <CategoryHero title="Aquariums" /> },
]
