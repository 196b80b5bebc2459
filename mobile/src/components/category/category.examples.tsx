/*
 * Shows one category circle, 120 across, on a pale green ground.
 */
import { dog } from '../../example-tools/picture'
import { Category } from './category'

export default [
  { name: 'dogs', element: <Category label="Dogs" imageURL={dog} size={120} bgColor="#E3F5E1" /> },
]
