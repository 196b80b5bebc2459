import { LabelAndText } from './label-and-text'

export default [{ name: 'plain', element: <LabelAndText label="By:" text="Priya from Leeds" /> }]
