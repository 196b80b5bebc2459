import { picture } from '../../example-tools/picture'
import { NavSectionHeader } from './nav-section-header'

export default [{ name: 'plain', element: <NavSectionHeader label="Dog food" imageURI={picture()} /> }]
